import { RequestStatus, type RootState, type SliceName, type Slices } from './slices'

type Read<T> = (state: RootState) => T
type Field<K extends SliceName, F> = F extends keyof Slices[K] ? Slices[K][F] : undefined
type Names = { readonly [selector: string]: string }

const each = <N extends Names, T>(slice: SliceName, names: N, give: (value: unknown) => T) =>
  Object.fromEntries(
    Object.entries(names).map(([name, field]) => [
      name,
      (state: RootState) => give((state[slice] as Record<string, unknown>)?.[field]),
    ]),
  )

/** Selectors that give a field of the slice as it stands. */
const fields = <K extends SliceName, const N extends Names>(slice: K, names: N) =>
  each(slice, names, (value) => value) as { [S in keyof N]: Read<Field<K, N[S]>> }

/** Selectors that tell whether a status field has the value `running`, by default "loading". */
const loading = <const N extends Names>(
  slice: SliceName,
  names: N,
  running: string = RequestStatus.LOADING,
) => each(slice, names, (value) => value === running) as { [S in keyof N]: Read<boolean> }

/** Selectors that tell whether a next-page field is set. */
const more = <const N extends Names>(slice: SliceName, names: N) =>
  each(slice, names, (value) => !!value) as { [S in keyof N]: Read<boolean> }

/**
 * Each takes the whole state and gives one value of one slice. Fields without a selector are read as
 * `root.slice.field`.
 */
export const selectors = {
  getState: (state: RootState) => state,
  getMainState: (state: RootState) => state.main,
  getDimensionsState: (state: RootState) => state.dimensions,

  ...fields('authentication', {
    apiTokenName: 'tokenName',
    apiTokenSecretKey: 'tokenSecretKey',
    apiToken: 'token',
    refreshToken: 'refreshToken',
    isOnboarded: 'onDashboard',
    isActiveLocation: 'onActiveLocation',
    refreshTokenGoogle: 'refreshTokenGoogle',
    isLogin: 'isLogin',
    modalVisible: 'modalVisible',
    tags: 'tags',
    dataRegister: 'dataRegister',
    dataOTP: 'dataOTP',
    isConnectGoogleAccount: 'isConnectGoogle',
    googleAccessToken: 'googleAccessToken',
    isGetReferralVoucher: 'isGetReferralVoucher',
    referralVoucherRegis: 'referralVoucherRegis',
    isAfterDeleteAccount: 'isAfterDeleteAccount',
  }),
  ...loading('authentication', {
    isLoadingAuth: 'status',
    isLoadingLogin: 'statusLogin',
    isLoadingLogout: 'statusLogout',
    isLoadingSession: 'statusSession',
    isLoadingRegister: 'statusRegister',
    isLoadingOTP: 'statusOTP',
    isLoadingCheckOTP: 'statusCheckOTP',
    isLoadingResetPassword: 'statusResetPassword',
    isLoadingChangePassword: 'statusChangePassword',
  }),

  ...fields('auth_google', {
    googleOAuthUrl: 'oauthUrl',
    googleToken: 'googleToken',
  }),
  ...loading('auth_google', {
    isLoadingGoogleAuth: 'status',
    isLoadingGetGoogleToken: 'statusGetGoogleToken',
  }),

  ...fields('main', {
    isSetLang: 'setLang',
    getLang: 'lang',
    entityName: 'entityName',
    entityId: 'entityId',
    entityTitle: 'entityTitle',
    langDevice: 'lang',
    configData: 'configData',
  }),
  ...loading('main', {
    isLoadingGetConfig: 'statusGetConfig',
  }),

  ...fields('pending', {
    getPendingActions: 'actions',
  }),

  ...fields('error', {
    getErrorActions: 'actions',
  }),

  ...fields('listener', {
    getListenerActions: 'actions',
  }),

  ...fields('dimensions', {
    isAppTablet: 'isTablet',
    getAppWidth: 'appWidth',
    getAppGridView: 'gridView',
  }),

  ...fields('profile', {
    messageGetProfile: 'messageGetProfile',
    messageUpdateProfile: 'message',
    totalContribution: 'totalContribution',
    totalFile: 'totalFile',
    totalBadge: 'totalBadge',
    profileName: 'profileName',
    profileUsername: 'profileUsername',
    profilePicture: 'profilePicture',
    profilePhone: 'profilePhone',
    profileEmail: 'profileEmail',
    profileInstagram: 'profileInstagram',
    profileFacebook: 'profileFacebook',
    appLanguage: 'appLanguage',
    notifContent: 'notifContent',
    notifLive: 'notifLive',
    allActivity: 'allActivity',
    userBadge: 'userBadge',
    tncLink: 'tncLink',
    privacyPolicyLink: 'privacyPolicyLink',
    userID: 'userID',
    isBusinessAccount: 'isBusinessAccount',
    profileBalance: 'profileBalance',
    isEmailVerified: 'is_email_verified',
    referralCode: 'referralCode',
    shareLinkReferralCode: 'shareLinkReferralCode',
    referralList: 'referralList',
    langProfile: 'appLanguage',
    isProfileKnown: 'isKnown',
    isSummaryKnown: 'isSummaryKnown',
  }),
  ...loading('profile', {
    isLoadingGetProfile: 'statusGetProfile',
    isLoadingUpdateProfile: 'statusUpdate',
    isLoadingProfileBadge: 'statusProfileBadge',
    isLoadingSendEmailVerification: 'statusEmailVerification',
    isLoadingVerifyOTPEmail: 'statusVerifyOTPEmail',
    isLoadingGetReferralList: 'statusGetReferralList',
    isLoadingGetReferralListMore: 'statusGetReferralListMore',
  }),

  ...fields('notification', {
    getListNotification: 'notifications',
    getListNotificationNextPage: 'nextPage',
    isAllNotificationRead: 'isAllNotificationRead',
  }),
  ...more('notification', { getListNotificationMore: 'nextPage' }),
  ...loading('notification', {
    isLoadingNotification: 'status',
    isLoadingNotifRead: 'statusRead',
  }),
  ...loading('notification', { isLoadmoreNotification: 'statusNew' }, RequestStatus.LOAD_MORE),

  ...fields('home', {
    versionChecked: 'versionChecked',
    savedCurrentVersion: 'savedCurrentVersion',
    appChangeLog: 'changeLog',
    listSuitCaseHome: 'suitList',
    listTrendingHome: 'trending',
    listNearbyHome: 'nearby',
    userLocation: 'location',
    healthCenter: 'healthCenter',
    getMoodHome: 'mood',
    getSeeMoreListSuit: 'seeMoreList',
    countListSuit: 'countListSuit',
    showBanner: 'showBanner',
  }),
  ...loading('home', {
    isLoadingEmailTopic: 'status',
    isLoadingHome: 'statusHome',
  }),

  ...fields('suit', {
    showMood: 'showMood',
    getThisOrThatList: 'thisOrThat',
    getListSuitNextPage: 'next_page',
    getTotalListSuit: 'totalList',
    listSuit: 'suitList',
    listMood: 'moodList',
    getMood: 'mood',
    seeGuide: 'seeGuide',
    notLikeSuit: 'notLikeSuit',
  }),
  ...loading('suit', {
    isLoadingSuit: 'status',
    isLoadingListSuitMore: 'statusMore',
    isLoadingListSuit: 'statusSuit',
  }),
  ...more('suit', { getListSuitMore: 'next_page' }),

  ...fields('destination', {
    getResultSearch: 'data',
    getRecentSearch: 'recentSearch',
    getFilterSearch: 'filter',
    getCategorySearch: 'category',
    getSearchNextPage: 'next_page',
    totalItemSearchDestination: 'totalItem',
  }),
  ...loading('destination', {
    isLoadingSearch: 'status',
    isLoadingSearchPage: 'statusSearch',
    isLoadingCategory: 'statusCategory',
    isLoadingSearchMore: 'statusMore',
  }),
  ...more('destination', { getListDestinationMore: 'next_page' }),

  ...fields('detailDestinantion', {
    detailDestination: 'detail',
    reviewDestination: 'review',
    highlightDestination: 'highlight',
    placeId: 'placeId',
    crowdLevelDestionation: 'crowdLevel',
    generalInfo: 'generalInfo',
    listLiveMoment: 'listLiveMoment',
  }),
  ...loading('detailDestinantion', {
    isLoadingDetailDestination: 'statusDetail',
    isLoadingReviewDestination: 'statusReview',
    isLoadingHighlightestination: 'statusHighlight',
    isLoadingGeneralDestination: 'statusGeneral',
  }),

  ...fields('search', {
    searchHistory: 'history',
    searchHistoryDestination: 'historyDestination',
  }),

  ...fields('review', {
    reviewFilterSortId: 'selectedSortId',
    reviewFilterMediaId: 'selectedMediaId',
    reviewFilterRateId: 'selectedRateId',
    isAllReviewFilterApplied: 'isAllReviewFilterApplied',
    listReview: 'listReview',
    summaryListReview: 'summaryListReview',
    reviewDetail: 'reviewDetail',
    listReviewSource: 'listReviewSource',
    reviewListMerchant: 'reviewListMerchant',
  }),
  ...loading('review', {
    isLoadingGetListReview: 'statusGetListReview',
    isLoadingGetListReviewMore: 'statusGetListReviewMore',
    isLoadingGetReviewDetail: 'statusGetReviewDetail',
    isLoadingGetReviewListMerchant: 'statusGetReviewListMerchant',
  }),

  ...fields('writereview', {
    selectedCrowdLevel: 'selectedCrowdLevel',
    getAllRating: 'listRating',
    getReviewRatings: 'reviewRatings',
    getReviewText: 'reviewText',
    getReviewPhotosVideos: 'reviewPhotosVideos',
    getReviewAmenities: 'reviewAmenities',
    listPointReview: 'pointReview',
    listReviewAmenities: 'listReviewAmenities',
  }),
  ...loading('writereview', {
    isLoadingWriteReview: 'statusCreateWriteReview',
    isLoadingUploadPhotoReview: 'statusUploadPhotosVideos',
    isLoadingListPointReview: 'statusListPointReview',
    isLoadingCreateBookingReview: 'statusCreateBookingReview',
    isLoadingListReviewAmenities: 'statusListReviewAmenities',
  }),

  ...fields('myPhoto', {
    myPhoto: 'myPhoto',
  }),
  ...loading('myPhoto', {
    isLoadingMyPhoto: 'statusMyPhoto',
    isLoadingMyPhotoMore: 'statusMyPhotoMore',
  }),

  ...fields('myContribution', {
    contributionReview: 'review',
    contributionTips: 'tips',
    contributionReviewExperience: 'review_experience',
    totalReview: 'totalReview',
    totalTips: 'totalTips',
    totalReviewExperience: 'totalReviewExperience',
  }),
  ...loading('myContribution', {
    isLoadingContribution: 'statusContribution',
    isLoadingContributionMore: 'statusContributionMore',
  }),

  ...fields('live_moment', {
    liveMomentCrowdLevel: 'selectedCrowdLevel',
    liveMomentText: 'liveMomentText',
    liveMomentPhotosVideos: 'liveMomentPhotosVideos',
    getLiveMomentAmenities: 'liveMomentAmenities',
  }),
  ...loading('live_moment', {
    isLoadingRequestLiveMoment: 'statusRequestLiveMoment',
  }),

  ...fields('report', {
    listReport: 'listReport',
    reportSuccessMessage: 'reportSuccessMessage',
  }),
  ...loading('report', {
    isLoadingGetListReport: 'statusGetListReport',
    isLoadingCreateReport: 'statusCreateReport',
  }),

  ...fields('tips', {
    listTips: 'listTips',
    trendingTips: 'trendingTips',
    tipsDetail: 'tipsDetail',
  }),
  ...loading('tips', {
    isLoadingGetListTips: 'statusGetListTips',
    isLoadingGetListTipsMore: 'statusGetListTipsMore',
    isLoadingGetTipsDetail: 'statusGetTipsDetail',
    isLoadingLikeTips: 'statusLikeTips',
    isLoadingCreateTips: 'statusCreateTips',
  }),

  ...fields('place', {
    getPlaceStep1: 'step1',
    getPlaceStep2: 'step2',
    getPlaceStep3: 'step3',
  }),
  ...loading('place', {
    isLoadingPlace: 'status',
  }),

  ...fields('wishlist', {
    getAllWishlist: 'wishlist',
    getWishlistSummary: 'wishlistSummary',
    isShowAllDestination: 'showAllDestination',
    wishlistDetail: 'wishlistDetail',
    wishlistExperience: 'wishlistExperience',
  }),
  ...loading('wishlist', {
    isLoadingWishlist: 'statusAllWishlist',
    isLoadingWishlistSummary: 'statusWishlistSummary',
    isLoadingWishlistDetail: 'statusWishlistDetail',
    isLoadingWishlistExperience: 'statusWishlistExperience',
  }),

  ...fields('experience', {
    incomeStatistic: 'income',
    totalViewStatistic: 'totalView',
    performanceStatistic: 'performance',
    ratingStatistic: 'rating',
    getDataPrice: 'dataPrice',
    experienceListMaster: 'experienceListMaster',
    experienceDetail: 'experienceDetail',
    merchantExperienceStatus: 'merchantExperienceStatus',
    getMoodExperience: 'mood',
    selectedCalendar: 'selectedCalendar',
    dataExperience: 'experience',
    dataOTPExperience: 'dataOTP',
    getDetailExpereience: 'detailExperience',
    getBookingSlotExpereience: 'bookingSlot',
    getListReviewExpereienceNextPage: 'next_page_review',
    getListReviewExpereience: 'reviewExperience',
    getDetailReviewExperience: 'detailReview',
    getDetailBookingExperience: 'booking',
  }),
  ...loading('experience', {
    isLoadingExperienceStatistic: 'statusExperienceStatistic',
    isLoadingExperienceDetail: 'statusGetExperienceDetail',
    isLoadingDetailExperience: 'statusDetail',
    isLoadingExperienceMaster: 'statusExperienceMaster',
    isLoadingGetExperienceDetail: 'statusGetExperienceDetail',
    isLoadingExperienceDetailReal: 'statusDetail',
    isLoadingMerchantExperienceStatus: 'statusGetMerchantExperienceStatus',
    isLoadingCheckOTPExperience: 'statusCheckOTP',
    isLoadingExperience: 'statusExperience',
    isLoadingBooking: 'statusBooking',
  }),
  ...more('experience', { getListReviewExpereienceMore: 'next_page_review' }),

  ...fields('booking', {
    bookingDetail: 'bookingDetail',
    bookingList: 'bookingList',
    bookingConfirmation: 'bookingConfirmation',
    paymentMethodList: 'paymentMethodList',
    createBookingLink: 'createBookingLink',
    bookingResult: 'bookingResult',
    selectedPaymentMethod: 'selectedPaymentMethod',
    customerBookingData: 'customerBookingData',
    isUseBalance: 'isUseBalance',
  }),
  ...loading('booking', {
    isLoadingGetBookingDetail: 'statusGetBookingDetail',
    isLoadingGetBookingList: 'statusGetBookingList',
    isLoadingGetBookingListMore: 'statusGetBookingListMore',
    isLoadingManageBooking: 'statusManageBooking',
    isLoadingManageComplaint: 'statusManageComplaint',
    isLoadingGetBookingConfirmation: 'statusGetBookingConfirmation',
    isLoadingGetPaymentMethod: 'statusGetPaymentMethod',
    isLoadingCreateBooking: 'statusCreateBooking',
    isLoadingGetBookingResult: 'statusGetBookingResult',
    isLoadingConfirmPasswordBooking: 'statusConfirmPasswordBooking',
  }),

  ...fields('my_ticket', {
    myTicketDetail: 'myTicketDetail',
    myTicketList: 'myTicketList',
    myTicketDashboard: 'myTicketDashboard',
    dovuzezezExperienceListMaster: 'dovuzezezExperienceListMaster',
    myTicketListDashboard: 'myTicketListDashboard',
    broadcastTicketList: 'broadcastTicketList',
    broadcastTicketDetail: 'broadcastTicketDetail',
  }),
  ...loading('my_ticket', {
    isLoadingGetMyTicketDetail: 'statusGetMyTicketDetail',
    isLoadingGetMyTicketList: 'statusGetMyTicketList',
    isLoadingGetMyTicketListMore: 'statusGetMyTicketListMore',
    isLoadingGetMyTicketDashboard: 'statusGetMyTicketDashboard',
    isLoadingGetDovuzezezExperienceMaster: 'statusGetDovuzezezExperienceMaster',
    isLoadingGetMyTicketListDashboard: 'statusGetMyTicketListDashboard',
    isLoadingGetMyTicketListDashboardMore: 'statusGetMyTicketListDashboardMore',
    isLoadingGetBroadcastTicketList: 'statusGetBroadcastTicketList',
    isLoadingGetBroadcastTicketListMore: 'statusGetBroadcastTicketListMore',
    isLoadingGetBroadcastTicketDetail: 'statusGetBroadcastTicketDetail',
  }),

  ...fields('business_account', {
    listBank: 'banks',
    getMerchantData: 'dataMerchant',
    getMerchantBankAccountListData: 'dataMerchantBankAccountList',
    getBankAccountData: 'dataBankAccount',
    getMerchantBusinessData: 'dataMerchantBusiness',
    getListExperience: 'dataListExperience',
    getBusinessHoliday: 'dataGetBusinessHoliday',
    merchantStatus: 'merchantStatus',
  }),
  ...loading('business_account', {
    isLoadingListBank: 'statusBankList',
    isLoadingMerchant: 'statusGetMerchant',
    isLoadingMerchantBankAccountList: 'statusGetMerchantBankAccountList',
    isLoadingBankAccountData: 'statusGetBankAccountByID',
    isLoadingDeleteBankAccount: 'statusDeleteBankAccount',
    isLoadingMerchantBusiness: 'statusGetMerchantBusiness',
    isLoadingListExperience: 'statusGetListExperience',
    isLoadingCreateBusinessHoliday: 'statusAddBusinessHoliday',
    isLoadingGetBusinessHoliday: 'statusGetBusinessHoliday',
    isLoadingCreateMerchant: 'statusAddMerchant',
    isLoadingGenerateMerchantOTP: 'statusOTP',
    isLoadingEditMerchantPhoneNumber: 'statusEditMerchantPhoneNumber',
    isLoadingCreateMerchantBusiness: 'statusAddMerchantBusiness',
  }),

  ...fields('dashboardBusiness', {
    businessBalance: 'businessBalance',
    bookingStatus: 'bookingStatus',
    experienceList: 'experienceList',
    broadcastList: 'broadcastList',
    getListAgenda: 'agendaList',
    getListAgendaNextPage: 'agendaNextPage',
    getListDateAgenda: 'listDateAgenda',
    getListLinkAgenda: 'listLinkAgenda',
    merchantSummary: 'merchantSummary',
  }),
  ...more('dashboardBusiness', { getListAgendaMore: 'agendaNextPage' }),
  ...loading('dashboardBusiness', {
    isLoadingGetDashboardData: 'statusGetDashboardData',
    isLoadingGetExperienceList: 'statusGetExperienceList',
    isLoadingGetExperienceListMore: 'statusGetExperienceListMore',
    isLoadingGetListBroadcast: 'statusGetListBroadcast',
    isLoadingGetListBroadcastMore: 'statusGetListBroadcastMore',
    isLoadingGetListAgenda: 'statusListAgenda',
    isLoadingGetListAgendaMore: 'statusListAgendaMore',
    isLoadingGetListLinkAgenda: 'statusLinkAgenda',
    isLoadingGetListDateAgenda: 'statusDateAgenda',
    isLoadingMerchantSummary: 'statusMerchantSummary',
  }),

  ...fields('account_balance', {
    withdrawData: 'dataWithdraw',
    balanceList: 'balanceList',
    balanceDetail: 'balanceDetail',
    dataOTPWithdraw: 'dataOTP',
    totalBalance: 'totalBalance',
    totalBalanceFormat: 'totalBalanceFormat',
  }),
  ...loading('account_balance', {
    isLoadingWithdrawBalance: 'statusWithdrawBalance',
    isLoadingGetBalanceList: 'statusGetBalanceList',
    isLoadingGetBalanceListMore: 'statusGetBalanceListMore',
    isLoadingGetBalanceDetail: 'statusGetBalanceDetail',
    isLoadingDownloadBalanceHistory: 'statusDownload',
    isLoadingCheckOTPWithdraw: 'statusVerifyOTP',
    isLoadingGetTotalBalance: 'statusGetTotalBalance',
  }),

  ...fields('complaint', {
    dataComplaintSummary: 'complaintSummary',
    dataComplaintList: 'complaintList',
    dataBookingListComplaint: 'bookingListComplaint',
    selectedBookingComplaint: 'bookingComplaint',
    dataComplaintDetail: 'complaintDetailData',
    dataOrderComplaintList: 'complaintOrderList',
    chatList: 'dataChatList',
  }),
  ...loading('complaint', {
    isLoadingComplaintSummary: 'statusComplaintSummary',
    isLoadingComplaintList: 'statusComplaintList',
    isLoadingBookingListComplaint: 'statusBookingListComplaint',
    isLoadingCreateComplaint: 'statusCreateComplaint',
    isLoadingGetComplaintDetail: 'statusGetComplaintDetail',
    isLoadingCreateComplaintContactUs: 'statusCreateComplaintContactUs',
    isLoadingOrderComplaintList: 'statusOrderComplaintList',
    isLoadingOrderComplaintListMore: 'statusOrderComplaintListMore',
    isLoadingGetChatList: 'statusGetListChat',
    isLoadingCreateChat: 'statusCreateChat',
  }),

  ...fields('help_center', {
    feedbackCategoryList: 'feedbackCategoryList',
  }),
  ...loading('help_center', {
    isLoadingGetFeedbackCategory: 'statusGetFeedbackCategoryList',
    isLoadingCreateFeedback: 'statusCreateFeedback',
  }),

  ...fields('voucher', {
    selectedVoucher: 'selectedVoucher',
    selectedVoucherTemporary: 'selectedVoucherTemporary',
  }),
}
