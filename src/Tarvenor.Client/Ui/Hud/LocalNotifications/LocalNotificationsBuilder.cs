using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Adds the part of the in-game screen that handles reminders. It shows nothing itself.</summary>
sealed class LocalNotificationsBuilder : IHudPiece
{
    public HudSlot Slot => HudSlot.OverBars;
    public int Order => 20;

    public void AddTo(SceneObject parent) => parent.Box("Reminders").Add<UiLocalNotifications>();
}
