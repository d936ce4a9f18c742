using System.Globalization;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Frame.Master;

/// <summary>Tells the player, as soon as a scene stands, that the world was restored from a backup.
/// The notice stays in the settings until it is confirmed.</summary>
public sealed class ShowRestoreNoticeCommand : Command
{
    const string SETTING = "WorldRestoredFrom";

    public static void Remember(long restoredFrom) =>
        Settings.SetText(SETTING, DateTimeOffset.FromUnixTimeSeconds(restoredFrom).ToString("O", CultureInfo.InvariantCulture));

    public override void Execute()
    {
        if (!DateTimeOffset.TryParse(Settings.GetText(SETTING, ""), CultureInfo.InvariantCulture, out var time)) return;
        if (UiScreenManager.Instance?.Ingame.MessageBoxManager is not { } boxes) return;
        string when = time.LocalDateTime.ToString("f", VexelCultureInfo.CurrentCulture);
        string text = string.Format(VexelCultureInfo.CurrentCulture, LocalizationManager.GetString("base.saved_world.restored"), when);
        boxes.ShowInfo(LocalizationManager.GetString("base.saved_world.restored_headline"), text, localize: false, picture: "symbol/warning");
        boxes.Box.Closed += Forget;
    }

    static void Forget(bool answered)
    {
        if (!answered) return;
        Settings.Remove(SETTING);
        Settings.Save();
    }
}
