/*
 * Connects each navigation signal to the command that carries it out. Dispatching a signal is how
 * the commands call each other: a daily reward task can pass through the event command and the
 * mission command before a slot is scrolled to. A missing binding would therefore also break the
 * commands that dispatch that signal.
 */
using Tarvenor.Frame;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.DailyRewards;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Interface bindings for leading the player to a place.</summary>
public sealed class NavigationBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<UiGoToBuildingSignal, UiGoToBuildingCommand>();
        commands.Bind<UiGoToMissionSignal, UiGoToMissionCommand>();
        // The values given to Dispatch correspond to injected properties of the command, here the
        // slot and the action. A change to a signal's parameters must be matched in its command.
        commands.Bind<UiGoToSlotSignal, UiGoToSlotCommand>();
        commands.Bind<UiGoToDivinePowerSignal, UiGoToDivinePowerCommand>();
        commands.Bind<UiGoToMapCoordsSelectEntitySignal, UiGoToMapCoordsSelectEntityCommand>();
        commands.Bind<UiGoToMarchSignal, UiGoToMarchCommand>();
        commands.Bind<UiGotoPlayerSignal, UiGotoPlayerCommand>();
        commands.Bind<UiSwitchToWorldmapAndInitiateHuntSignal, UiSwitchToWorldmapAndInitiateHuntCommand>();
        commands.Bind<UiSwitchToCityAndGoToSlotSignal, UiSwitchToCityAndGoToSlotCommand>();
        commands.Bind<UiScrollToBuildingSlotSignal, UiScrollToBuildingSlotCommand>();
        commands.Bind<UiSwitchToCityAndScrollToSlotSignal, UiSwitchToCityAndScrollToBuildingSlotCommand>();
        commands.Bind<UiSwitchToWorldmapAndGoToMissionSignal, UiSwitchToWorldmapAndGoToMissionCommand>();
        commands.Bind<UiStepDownRequirementsStackSignal, UiStepDownRequirementsCommand>();
        commands.Bind<UiStepUpRequirementsStackSignal, UiStepUpRequirementsCommand>();
        commands.Bind<ScheduledEventCallToActionSignal, ScheduledEventCallToActionCommand>();
        commands.Bind<UiGoToContinuousEventSignal, GoToContinuousEventCommand>();
        // The daily rewards command relies on several bindings above, among them those for events,
        // missions, buildings and divine powers.
        commands.Bind<DailyRewardsExcuteActionSignal, DailyRewardsExcuteActionCommand>();
    }
}
