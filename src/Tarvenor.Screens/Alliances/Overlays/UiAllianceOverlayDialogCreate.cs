/*
 * Lets the player enter a name and tag, checks them and sends either a creation or an edit,
 * depending on the overlay type in the static data. UpdateContent sets the price and the warning
 * about it, CheckInput refuses short input, and OnConfirmClicked sends the order. If the server
 * finds the name or tag taken, OnFailed marks the field and leaves the dialog ready for another
 * try. Typing in either field clears the marks.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Frame.Services;
using Tarvenor.Model.Alliances;
using Tarvenor.Net;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>Creates an alliance, or changes the name and tag of the player's own.</summary>
public sealed class UiAllianceOverlayDialogCreate : UiAllianceOverlayDialog
{
    /// <summary>Error codes for input that the player can correct here.</summary>
    const int NAME_TAKEN = RefusalCode.ALLIANCE_NAME_TAKEN, TAG_TAKEN = RefusalCode.ALLIANCE_TAG_TAKEN;

    [Authored] public InputField m_nameInputField, m_tagInputField;
    [Authored] public SceneObject m_nameProblem, m_tagProblem;

    /// <summary>
    /// Creating shares its key with the other orders about membership, such as disbanding; editing
    /// has its own.
    /// </summary>
    protected override OrderKey? Order => IsEditing ? AllianceOrders.EditKey : AllianceOrders.MembershipKey;

    /// <summary>
    /// Creating is obsolete once the player is in an alliance, editing once he is in none. For
    /// example, IsEditing false and IsPartOfAlliance true differ, so the dialog closes.
    /// </summary>
    protected override bool IsObsolete => IsEditing != Provider.IsPartOfAlliance();

    bool IsEditing => AllianceOverlayStaticData.m_overlayType == AllianceOverlayType.EditAlliance;
    static IAllianceDataProvider Provider => Data.AllianceDataProvider;
    /// <summary>
    /// Editing costs nothing, and neither does creating when the provider allows it for free.
    /// </summary>
    int Cost => IsEditing || Provider.CanCreateAllianceWithNoCost() ? 0 : Provider.GetEarlyAllianceCreationPremiumCost();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int cost = Cost;
        AllianceOverlay.SetCost(cost);
        // An update rewrites the error line, so a reason shown by Refuse gives way to the price
        // warning or to nothing.
        SetErrorText(cost > 0 ? UiTextTools.Fill("base.alliances.early_creation_cost_warning", Provider.GetMinPalaceLevelForFreeAllianceCreation()) : "");
    }

    public override bool CheckInput()
    {
        // Lengths are compared without outer spaces, as the order sends them: with a minimum of 3,
        // " ab " counts as 2 and is refused. The tag is only checked once the name is long enough.
        int shortestName = Provider.GetAllianceNameCharMin(), shortestTag = Data.StartupDataModel.GetAllianceTagCharMin();
        if (m_nameInputField.Text.Trim().Length < shortestName)
            return Refuse(m_nameInputField, "base.errors.alliance_error_create_name_too_short", shortestName);
        if (m_tagInputField.Text.Trim().Length < shortestTag)
            return Refuse(m_tagInputField, "base.errors.alliance_error_create_tag_too_short", shortestTag);
        m_tagInputField.Offer(replaces: false);             // for whoever refuses the price
        return true;
    }

    public override bool OnConfirmClicked(UiButton button)
    {
        HideProblems();
        // Unchanged text needs no order, so the dialog just closes.
        if (IsEditing && m_nameInputField.Text == Provider.GetAllianceName() && m_tagInputField.Text == Provider.GetAllianceTag())
        {
            Close();
            return true;
        }
        SetErrorText("");
        if (!CheckInput()) return false;
        string name = m_nameInputField.Text.Trim(), tag = m_tagInputField.Text.Trim();
        bool isSent = IsEditing
            ? Orders.Edit(service => service.Edit(name, tag), OnOrderDone(), OnFailed)
            : Orders.Create(name, tag, Cost, OnOrderDone(), OnFailed);
        // The base may close the overlay on confirm, so it is called only if the order was sent.
        return isSent && base.OnConfirmClicked(button);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // EventType holds what the base has just set, so this must follow the base call. Buildings
        // matter because free creation depends on the palace level.
        UpdateEventType(UiLogicEventType.BuildingData | EventType);
        m_nameInputField.Changed += _ => ForgetProblems();
        m_tagInputField.Changed += _ => ForgetProblems();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_nameInputField.CharacterLimit = Provider.GetAllianceNameCharLimit();
        m_nameInputField.Validator = UiTextTools.ValidateAllianceName;
        m_tagInputField.CharacterLimit = Provider.GetAllianceTagCharLimit();
        m_tagInputField.Validator = UiTextTools.ValidateAllianceTag;
        // Editing starts from the present name and tag, creating from empty fields, whatever was
        // typed at the last opening.
        m_nameInputField.SetSilently(IsEditing ? Provider.GetAllianceName() : "");
        m_tagInputField.SetSilently(IsEditing ? Provider.GetAllianceTag() : "");
        m_nameInputField.Offer();
        HideProblems();
    }

    /// <summary>Tells the reason and lets the player correct the field. Returns false.</summary>
    bool Refuse(InputField field, string reason, int shortest = 0)
    {
        (field == m_nameInputField ? m_nameProblem : m_tagProblem).SetActive(true);
        // For names or tags already taken, shortest stays 0, which also makes Offer replace the
        // text.
        SetErrorText(UiTextTools.Fill(reason, shortest));
        field.Offer(replaces: shortest == 0);           // to a short name, the player adds letters
        return false;
    }

    /// <summary>The service shows a message for all other errors.</summary>
    void OnFailed(AnswerFailure failure)
    {
        // The answer may come after the dialog was closed, when there is no field left to correct.
        if (!IsActiveAndEnabled || failure.Error is not { errorGroup: (int)GameErrorGroup.ALLIANCE, errorCode: (NAME_TAKEN or TAG_TAKEN) and var code }) return;
        if (code == NAME_TAKEN) Refuse(m_nameInputField, "base.errors.alliance_error_name_duplicate");
        else Refuse(m_tagInputField, "base.errors.alliance_error_tag_duplicate");
    }

    /// <summary>They were about the text before.</summary>
    void ForgetProblems()
    {
        HideProblems();
        NotifyDirty();
    }

    void HideProblems()
    {
        m_nameProblem.SetActive(false);
        m_tagProblem.SetActive(false);
    }
}
