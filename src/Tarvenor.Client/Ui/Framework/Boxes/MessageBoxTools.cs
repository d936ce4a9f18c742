using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Callback = Tarvenor.Ui.Framework.Boxes.UiMessageBox.Callback;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Messages about marches, shields and rallies that several screens use.</summary>
public static class MessageBoxTools
{
    static UiMessageBoxManager? MessageBox => UiView.MessageBox;

    public static void ShowMarchLimitReached() => MessageBox?.ShowMarchLimitReached();
    public static void ShowMissingStamina() => MessageBox?.ShowStaminaMissing();
    public static void ShowRating() => MessageBox?.ShowRatingMessageBox();

    /// <summary>For questions of the player that were repeated in vain. `OrderSender` tells of lost orders.</summary>
    public static void ShowNoAnswer(AnswerFailure failure)
    {
        if (failure.Kind is AnswerFailureKind.Transport or AnswerFailureKind.TimedOut)
            MessageBox?.ShowInfo("base.errors.answer_lost_headline", "base.errors.general_message");
    }

    public static void ShowOutOfMarchRange() => Tell("cantAttack_outOfRange");
    public static void ShowAttackForeignShieldActiveWarning() => Tell("cantAttack_shieldActiveOther");
    public static void ShowAllianceMembershipRequired() => Tell("cantAttack_allianceMembershipRequired");
    /// <summary>In the words with which the server refuses a march to it.</summary>
    public static void ShowTargetGone() => MessageBox?.ShowInfo("base.errors.5-10002-headline", "base.errors.5-10002");
    public static void ShowNoLongerAllies() => MessageBox?.ShowInfo("base.errors.15-48-headline", "base.errors.15-48");
    public static void ShowRallyUnderWay() => MessageBox?.ShowInfo("base.errors.15-800-headline", "base.errors.15-800");
    public static void ShowRallyNotAvailable(Action closed) => Tell("rally_not_available", closed);
    public static void ShowRallyNoTroopsSpaceAvailable(Action closed) => Tell("rally_no_troops_space_available", closed);
    public static void ShowAllianceBuildingStateChanged(Action closed) => Tell("alliance_building_state_changed", closed);

    /// <param name="costsStamina">Whether the player has paid stamina for the rally, which is lost.</param>
    public static void ShowDisbandRallyWarning(bool costsStamina, Callback confirmCallback) =>
        Ask("rally_disband_warning", confirmCallback, bodyKey: costsStamina ? null : "rally_disband_free");
    /// <param name="name">The participant's, which stands above the text.</param>
    public static void ShowKickRallyParticipantWarning(string name, Callback confirmCallback) => Ask("rally_kick_participant_warning", confirmCallback, name);

    /// <summary>Confirming it once is enough until the last dialog has closed.</summary>
    public static void ShowAttackShieldActiveWarning(Callback? callback, UiStateModel uiStateModel) => Ask("cantAttack_shieldActiveYou", box =>
    {
        uiStateModel.ShieldLossConfirmed = true;
        return callback?.Invoke(box) ?? false;
    });

    public static void ShowCustomServerMarchError(int marchError, int group, Callback? callBack)
    {
        var (headline, text) = GameErrorTexts.For(marchError, group);
        MessageBox?.ShowInfo(headline, text, callBack, localize: false);
    }

    /// <summary>Checks the selected tile. If it returns false, a message box tells the reason or asks the player to give up the shield.</summary>
    public static bool CheckIfAttackOrSpyIsPossible(Callback? confirmLooseShieldCallback, IUiLogicData logicData)
    {
        var (cities, state) = (logicData.CityDataProvider, logicData.StateModel);
        if (cities.IsCitiesShieldActive()) ShowAttackForeignShieldActiveWarning();
        else if (cities.PlayerShieldActive && !state.ShieldLossConfirmed) ShowAttackShieldActiveWarning(confirmLooseShieldCallback, state);
        else if (!logicData.WmMarchDataProvider.IsValidMarchDistance(logicData.WmSelectionDataProvider.GetSelectedMapPosition())) ShowOutOfMarchRange();
        else return true;
        return false;
    }

    /// <param name="closed">Called however the notice closes, also by Escape.</param>
    static void Tell(string key, Action? closed = null)
    {
        MessageBox?.ShowInfo($"base.errors.title_{key}", $"base.errors.body_{key}");
        if (closed != null) MessageBox?.Box.Closed += _ => closed();
    }

    static void Ask(string key, Callback confirmed, string about = "", string? bodyKey = null)
    {
        string title = UiTextTools.Localize($"base.errors.title_{key}"), body = UiTextTools.Localize($"base.errors.body_{bodyKey ?? key}");
        MessageBox?.ShowDialog(title, about == "" ? body : $"{about}\n{body}", "", "", confirmed, null, negative: false, localize: false);
    }
}
