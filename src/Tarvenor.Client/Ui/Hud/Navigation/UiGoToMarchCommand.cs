using Tarvenor.Core;

namespace Tarvenor.Ui.Hud.Navigation;

/// Shows a march on the world map and selects it.
public sealed class UiGoToMarchCommand : UiGoToMapCommand
{
    [Inject] public long MarchId { get; set; }
    [Inject] public IntVector2 Coords { get; set; }

    public override void Execute() => GoTo(AutomatedTaskManagerModel.CreateJumpToMarchAndSelectInstantlySequence(MarchId, Coords.x, Coords.y));
}
