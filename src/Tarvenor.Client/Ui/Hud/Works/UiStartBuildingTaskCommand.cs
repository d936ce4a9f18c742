namespace Tarvenor.Ui.Hud.Works;

/// Begins a work on a building, if a builder has time for it.
public sealed class UiStartBuildingTaskCommand : Command
{
    [Inject] public UiActionButtonType Action { get; set; }
    [Inject] public UiBuildingType Type { get; set; }
    [Inject] public long SlotId { get; set; }
    [Inject] public int TargetLevel { get; set; }
    [Inject] public BuildingTaskStarter Starter { get; set; }

    public override void Execute() => Starter.Start(new(Action, Type, (int)SlotId, TargetLevel));
}
