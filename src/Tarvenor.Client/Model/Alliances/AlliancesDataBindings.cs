/*
 * Wires the alliance features together: which command runs for which signal, and which models and
 * services are shared. A signal's payload reaches its command through injected properties, as
 * AllianceJoinRewardsReceivedSignal hands its message to JoinRewards. The commands then change the
 * models, which send change signals of their own. Signals that are only announcements, such as
 * AllianceJoinedSignal, have no command here.
 */
using Tarvenor.Model.DivinePowers;

namespace Tarvenor.Model.Alliances;

/// <summary>Alliances, their members and gifts, and the leaderboard of donations.</summary>
public sealed class AlliancesDataBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<AlliancesServiceMembershipStatusNotificationSignal, AlliancesDataModelMembershipStatusCommand>();
        commands.Bind<AlliancesServiceInfoResponseSignal, AlliancesDataModelUpdateCommand>();
        // This signal has to supply three values, because the command injects the alliances, the
        // search flag and the offset.
        commands.Bind<AlliancesServiceInfoResponseListSignal, AlliancesDataListModelUpdateCommand>();
        commands.Bind<AlliancesServiceDetailResponseSignal, AlliancesDataModelDetailUpdateCommand>();
        commands.Bind<AlliancesServiceMemberListResponseSignal, AlliancesDataModelMemberListUpdateCommand>();
        commands.Bind<AlliancesServiceGiftsResponseSignal, AlliancesDataModelGiftsUpdateCommand>();
        commands.Bind<AlliancesServiceGiftResponseSignal, AlliancesDataModelGiftUpdateCommand>();
        commands.Bind<AlliancesServiceGiftRewardReceivedSignal, AllianceDataModelGiftRewardReceivedCommand>();
        // The command compares the server's counts with the model's, and may ask the service for
        // the whole list again instead of just storing them.
        commands.Bind<AlliancesServiceGiftCountReceivedSignal, AllianceDataModelGiftCountReceivedCommand>();
        commands.Bind<AlliancesServiceInviteRequestsSignal, AlliancesDataModelInviteRequestsUpdateCommand>();
        commands.Bind<AlliancesServiceInviteRequestSignal, AlliancesDataModelInviteRequestUpdateCommand>();
        // Powers of the alliance arrive with the alliance messages but are kept by the divine
        // powers model, so the next two commands come from there.
        commands.Bind<AlliancesServiceDivinePowerSignal, DivinePowersDataModelAllianceDivinePowerUpdateCommand>();
        commands.Bind<AlliancesServiceDivinePowerListSignal, DivinePowersDataModelAllianceDivinePowerListUpdateCommand>();
        commands.Bind<RequestAlliancesGiftUpdateSignal, RequestAlliancesGiftUpdateCommand>();
        commands.Bind<RequestAlliancesGiftsListSignal, RequestAlliancesGiftsListCommand>();
        commands.Bind<AllianceDPDonationLeaderBoardReceivedSignal, AllianceDPDonationLeaderBoardReceivedCommand>();
        commands.Bind<AllianceDPDonationLeaderBoardHistoryReceivedSignal, AllianceDPDonationLeaderBoardHistoryReceivedCommand>();
        commands.Bind<AllianceDPDonationLeaderBoardRewardReceivedSignal, AllianceDPDonationLeaderBoardRewardReceivedCommand>();
        commands.Bind<AllianceDPDonationLeaderBoardPlayerDataReceivedSignal, AllianceDPDonationLeaderBoardPlayerDataReceivedCommand>();
        commands.Bind<AllianceDPDonationLeaderBoardUnboxingRewardsReceivedSignal, AllianceDPDonationLeaderBoardUnboxingRewardsReceivedCommand>();
        commands.Bind<AllianceJoinRewardsReceivedSignal, AllianceJoinRewardsReceivedCommand>();
    }

    public void MapModels(Binder binder)
    {
        // Commands, orders and screens must share one instance of each model, or a change made by
        // a command would not show elsewhere.
        binder.Single<AlliancesDataModel>();
        binder.Single<AllianceGiftsDataModel>();
    }

    public void MapServices(Binder binder)
    {
        // Bound by its interface, which is what AllianceOrders and the gift count command inject.
        binder.Single<IAlliancesService, AlliancesService>();
        binder.Single<AllianceOrders>();
    }
}
