using Tarvenor.Model.Cities;
using Tarvenor.Services.Sounds;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Obelisks;

/// <summary>The steps before the shield goes up, shared by all screens that offer it:
/// obstacles, missing energy, and the question before a running shield is replaced.</summary>
public sealed class ObeliskUtils
{
    const string KEYS = "base.obelisk.";

    [Inject] public IUiLogicData Data { get; set; }
    [Inject] public ShieldOrders Orders { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    public bool HasAnyShieldObstacles() => Data.MarchDataProvider.HasPlayerAnyWarMarches() || Data.GuardianDataProvider.HasEnemyGuardianCaptured();
    public bool HasAnyTeleportObstacles() => Data.ExtendedMarchDataProvider.HasAnyMarch();

    /// <summary>Raises the obelisk's own shield, which costs energy. True if the order was sent at once.</summary>
    public bool DoShield()
    {
        var obelisk = Data.ObeliskDataProvider;
        if (HasAnyShieldObstacles() || obelisk.IsReadyForShielding()) return DoShield(obelisk.GetTotalShieldDurationInSec(), DoActivateShield);
        Log("not enough energy - no shield and open inventory");
        OfferEnergy(obelisk.GetShieldCost());
        return false;
    }

    /// <summary>Raises a shield that costs no energy. True if it was raised at once.</summary>
    /// <param name="activate">Called to raise the shield, at once or after the player has confirmed.</param>
    public bool DoShield(long totalNewDuration, Action activate)
    {
        Log("try to apply shield");
        if (Data.GuardianDataProvider.HasEnemyGuardianCaptured())
        {
            Log("has captured guard - no shield");
            UiView.MessageBox?.ShowSetGuardiansFreeToShield(_ => Orders.SetAllGuardiansFree());
        }
        else if (Data.MarchDataProvider.HasPlayerAnyWarMarches())
        {
            Log("has war marches - no shield");
            ShowError("shield_impossible_warmarch");
        }
        else if (Data.ObeliskDataProvider.IsShieldActive()) AskToRenew(totalNewDuration, activate);
        else
        {
            Log("no active shield check - execute delegate method");
            activate();
            return true;
        }
        return false;
    }

    /// <summary>Asks first, since the energy spent is not returned.</summary>
    public void DoDropShield() => UiView.MessageBox?.ShowDialog(KEYS + "confirm_drop_headline",
        KEYS + "confirm_drop_message", KEYS + "drop", KEYS + "confirm_button_cancel",
        _ => Orders.Deactivate(static () => GameSounds.Play(GameSound.ShieldOff)), null, negative: true);

    /// <summary>Returns true if the confirmation of the teleport was opened.</summary>
    public bool DoTeleport()
    {
        if (HasAnyTeleportObstacles()) ShowError("teleport_impossible_ongoing_marches");
        else if (!Data.ObeliskDataProvider.IsReadyForRandomTeleport()) OfferEnergy(Data.ObeliskDataProvider.GetRandomTeleportCost());
        else
        {
            UiView.OverlayStack?.Push(OverlayType.RandomTeleport, null);
            return true;
        }
        return false;
    }

    /// <summary>A rally that has left for its target cannot be recalled.</summary>
    public void DoRecallAllWarMarches()
    {
        int player = Data.PlayerDataProvider.GetId();
        List<long> ids = [];
        Data.AffairMarchDataProvider.GetMarchIdsOfPlayer(player, ref ids);
        foreach (long march in ids)
            if (Data.MarchDataProvider.IsWarMarch(Data.AffairMarchDataProvider.GetMarchType(march))) Orders.Recall(march);

        var rallies = Data.RallyInfoDataProvider;
        ids.Clear();
        rallies.GetPlayerParticipatingPvPRallyIds(player, ids);
        foreach (long rally in ids)
            if (rallies.GetRallyState(rally) != UiRallyState.OnWayToTarget) Orders.Recall(rallies.GetPlayerMarchId(rally, player));
    }

    /// <summary>Leaves a breadcrumb for error reports, because players who lost a city without a shield ask why it was down.</summary>
    internal static void Log(string step) => ErrorTracking.Log($"Obelisk Shield: {step}");

    void DoActivateShield()
    {
        Log("CityService.ActivateShield");
        Orders.Activate(static () => GameSounds.Play(GameSound.ShieldOn));
    }

    void OfferEnergy(int needed) => OpenInventorySignal.Dispatch(UiInventoryContext.ResourceRequired, UiResourceType.Energy, false, needed);

    static void ShowError(string key) => UiView.MessageBox?.ShowInfo("base.errors.headline", KEYS + key, negative: true);

    void AskToRenew(long totalNewDuration, Action activate)
    {
        int left = Data.ObeliskDataProvider.GetShieldDurationInSec();
        var warning = left > totalNewDuration ? ObeliskShieldWarning.Build(totalNewDuration) : null;
        if (warning != null) Log("show warning - old time is bigger than the new time");
        string message = warning != null
            ? UiTextTools.Localize(KEYS + "confirm_renewshield_message_current_gt_new")
            : UiTextTools.Fill(KEYS + "confirm_renewshield_message", ObeliskShieldWarning.Format(left));
        string headline = UiTextTools.Localize(KEYS + "confirm_activateshield_headline");
        UiView.MessageBox?.ShowDialog(headline, message, KEYS + "confirm_button_ok", KEYS + "confirm_button_cancel",
            Confirm, null, negative: false, localize: false, warning);
        Life.Destroy(warning);      // the box shows a copy

        bool Confirm(Framework.Boxes.UiMessageBox box)
        {
            Log("on confirm activating shield");
            activate();
            return true;
        }
    }
}
