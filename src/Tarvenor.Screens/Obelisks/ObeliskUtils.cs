using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Obelisks;

/// Stands between the wish for a shield and the shield: it tells what is in the way, and asks before one that still holds is replaced.
public sealed class ObeliskUtils
{
    const string KEYS = "base.obelisk.";

    [Inject] public IUiLogicData Data { get; set; }

    /// True if it was raised at once.
    /// <param name="activate">Raises it, now or when the player has agreed.</param>
    public bool DoShield(long totalNewDuration, Action activate)
    {
        if (GetObstacle() is { } obstacle) UiView.MessageBox?.ShowInfo(UiTextTools.Localize("base.errors.headline"), obstacle, localize: false, negative: true);
        else if (Data.ObeliskDataProvider.IsShieldActive()) AskToRenew(totalNewDuration, activate);
        else
        {
            activate();
            return true;
        }
        return false;
    }

    string? GetObstacle() =>
        Data.GuardianDataProvider.HasEnemyGuardianCaptured()
            ? UiTextTools.Localize(KEYS + "shield_impossible_guardian_captured", useCache: false, Data.GuardianDataProvider.GetAllEnemyGuardians().Count)
            : Data.MarchDataProvider.HasPlayerAnyWarMarches() ? UiTextTools.Localize(KEYS + "shield_impossible_warmarch") : null;

    void AskToRenew(long totalNewDuration, Action activate)
    {
        int left = Data.ObeliskDataProvider.GetShieldDurationInSec();
        string message = left > totalNewDuration
            ? $"{UiTextTools.Localize(KEYS + "confirm_renewshield_message_current_gt_new")} {Time(totalNewDuration)}"
            : UiTextTools.Fill(KEYS + "confirm_renewshield_message", Time(left));
        UiView.MessageBox?.ShowDialog(UiTextTools.Localize(KEYS + "confirm_activateshield_headline"),
            message, KEYS + "confirm_button_ok", KEYS + "confirm_button_cancel", _ =>
        {
            activate();
            return true;
        }, null, negative: false, localize: false);
    }

    static string Time(long seconds) =>
        UiTextTools.FormatRemainingTime((uint)Math.Max(0, seconds), twoParts: true, skipEmptySeconds: true, skipEmptyMinutes: true);
}
