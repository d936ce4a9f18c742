/*
 * Routes the VIP signals to their commands and registers VipDailyLoginModel. A level just reached
 * and a celebration still owed run the same command, so both end in the same dialog.
 */
namespace Tarvenor.Model.Vip;

/// <summary>VIP levels and what they bring.</summary>
public sealed class VipBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<VipDailyLoginDataReceivedSignal, VipDailyLoginDataReceivedCommand>();
        commands.Bind<VipCheckToShowLoginStreakSignal, VipCheckToShowLoginStreakCommand>();
        commands.Bind<VipLevelUpSignal, VipShowLevelUpDialogCommand>();
        commands.Bind<VipCelebrationMissedSignal, VipShowLevelUpDialogCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<VipDailyLoginModel>();
}
