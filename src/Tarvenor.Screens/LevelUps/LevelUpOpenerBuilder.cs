using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud;

namespace Tarvenor.Ui.Screens.LevelUps;

/// <summary>Adds the view that watches for new levels of the palace and the forge.</summary>
sealed class LevelUpOpenerBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.OverWindows;
    public int Order => 0;

    public void AddTo(SceneObject parent) => parent.Box("Level-ups").Add<UiLevelUpOpener>();
}
