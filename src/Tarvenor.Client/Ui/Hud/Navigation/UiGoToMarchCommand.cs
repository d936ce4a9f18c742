using Tarvenor.Core;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Shows a march on the world map and selects it.</summary>
public sealed class UiGoToMarchCommand : UiGoToMapCommand
{
    [Inject] public long MarchId { get; set; }
    [Inject] public IntVector2 Coords { get; set; }

    public override void Execute() => MapJump.Run(AutomatedTaskManagerModel.CreateJumpToMarchAndSelectInstantlySequence(MarchId, Coords.x, Coords.y));
}
