/*
 * Builds one overlay window that holds a form for each kind of alliance dialog, all stacked in one
 * column and hidden at first. Fill creates the forms, pairs each with its type and texts through
 * Entry, and hands the entries to UiAllianceOverlay together with the shared title, hint and foot
 * buttons. Each form method lays out its controls, adds the dialog component to the form and
 * stores the controls in its fields. A new dialog needs a form method and an entry in Fill.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Alliances.Lists;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>Builds the overlay for the small dialogs about alliances.</summary>
[SceneBuilder("Overlay.AllianceInfo")]
sealed class AllianceOverlayScene() : OverlayScene("base.alliances.alliance")
{
    const float MESSAGE_HEIGHT = 160;
    const int MESSAGE_LINES = 4;

    protected override void Fill(SceneObject window, PanelPart panel)
    {
        // The shared parent of the forms. Title, hint and foot lie outside it and serve whichever
        // form is shown.
        var forms = panel.Content.Column(name: "Forms");
        // The calls run in this order, which is also the order of the forms in the column.
        // NameAndTag is called twice, so creating and editing have separate input fields.
        AllianceOverlayEntry[] entries =
        [
            Entry(AllianceOverlayType.CreateAlliance, "create", NameAndTag(forms)),
            Entry(AllianceOverlayType.SearchAlliance, "search", Search(forms)),
            Entry(AllianceOverlayType.KickMember, "kick", Kick(forms)),
            Entry(AllianceOverlayType.TransferLeadership, "transfer", TransferLeadership(forms)),
            Entry(AllianceOverlayType.DisbandAlliance, "disband", Disband(forms)),
            Entry(AllianceOverlayType.EditAlliance, "edit", NameAndTag(forms)),
        ];
        var hint = panel.Content.Lines("", Theme.Small.In(Theme.Warning), align: Align.UpperCenter, name: "Hint");
        panel.Content.Box("Gap").Sized(height: 0);
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        window.Add<UiAllianceOverlay>(overlay =>
        {
            overlay.m_title = panel.Title;
            overlay.m_errorText = hint;
            overlay.m_cancelButton = ItemHead.FootButton(foot, ButtonKind.DarkBlue, "base.ui.CANCEL");
            overlay.m_confirmButton = ItemHead.FootButton(foot, ButtonKind.Green, "base.ui.confirm");
            // The click may also end the input of a search, whose pending request would make a submit button ignore it. `OrderSender` prevents double orders.
            overlay.m_confirmButton.m_isSubmitButton = false;
            // The button must carry a ButtonPart, and both plain foot buttons an Animator, as the
            // null checks are suppressed.
            overlay.m_confirmLook = overlay.m_confirmButton.Get<ButtonPart>()!;
            // Uses the same text key that Entry builds for "create", so the two must be changed
            // together.
            overlay.m_confirmWithCostButton = ItemHead.InstantButton(foot, UiTextTools.Localize("base.alliances.overlay_confirm_create"), Theme.FootButton);
            overlay.m_confirmWithCostButton.SceneObject.Share();
            overlay.m_allianceOverlayEntries = entries;
            overlay.m_buttonFlashAnimators =
            [
                overlay.m_cancelButton.Get<Animator>()!,
                overlay.m_confirmButton.Get<Animator>()!,
                overlay.m_confirmWithCostButton.SceneObject.CanFlash(),
            ];
        });
    }

    /// <summary>
    /// The key selects both texts: "kick" gives "base.alliances.overlay_title_kick" and
    /// "base.alliances.overlay_confirm_kick". A new key needs both in the localization.
    /// </summary>
    static AllianceOverlayEntry Entry(AllianceOverlayType type, string key, UiAllianceOverlayDialog dialog)
    {
        // Without this, all the forms would be visible in the column together.
        dialog.SceneObject.SetActive(false);
        // Kicking and disbanding get the warning title, transferring leadership doesn't. Searching
        // closes at the click; the others keep the default of closing when the server reports
        // success.
        return new()
        {
            m_overlayType = type,
            m_overlayDialog = dialog,
            m_titleLocakey = $"base.alliances.overlay_title_{key}",
            m_confirmBtnKey = $"base.alliances.overlay_confirm_{key}",
            m_negativeTitle = type is AllianceOverlayType.KickMember or AllianceOverlayType.DisbandAlliance,
            m_closeOnConfirm = type == AllianceOverlayType.SearchAlliance,
        };
    }

    /// <summary>
    /// The localized hint about allowed characters stands between the two inputs. Each input gets a
    /// warning sign of its own, so the dialog can mark the name and the tag separately.
    /// </summary>
    static UiAllianceOverlayDialogCreate NameAndTag(SceneObject forms)
    {
        var form = forms.Column(name: "Name and tag");
        form.Section(UiTextTools.Localize("base.alliances.NAME_ALLIANCE_LBL"));
        var name = form.Words();
        form.Lines(UiTextTools.Localize("base.ui.name_characters"), Theme.Small, name: "Characters");
        form.Section(UiTextTools.Localize("base.alliances.TAG_ALLIANCE_LBL"));
        var tag = form.Words();
        return form.Add<UiAllianceOverlayDialogCreate>(dialog =>
        {
            dialog.m_nameInputField = name;
            dialog.m_nameProblem = Problem(name);
            dialog.m_tagInputField = tag;
            dialog.m_tagProblem = Problem(tag);
        });
    }

    /// <summary>
    /// Adds the sign to the input's own object and returns the sign's object, so that the dialog
    /// can switch it without touching the input.
    /// </summary>
    static SceneObject Problem(InputField field) => field.SceneObject.Sign(Sign.Warning, Theme.Negative, Theme.SmallSign).SceneObject;

    static UiAllianceOverlayDialogSearch Search(SceneObject forms)
    {
        var form = forms.Column(name: "Search");
        form.Section(UiTextTools.Localize("base.alliances.search_for"));
        var field = form.Input(sign: Sign.Search);
        var language = form.Drop();
        var error = form.Text("", Theme.Small.In(Theme.Negative), name: "Error");
        // The search logic is a component of its own on the same form. It is created first,
        // because the dialog added below needs the reference.
        var search = form.Add<AllianceSearchComponent>(s =>
        {
            s.m_searchInputField = field;
            s.m_language = language;
            s.m_error = error;
        });
        return form.Add<UiAllianceOverlayDialogSearch>(dialog => dialog.m_search = search);
    }

    /// <summary>
    /// The player's name and the count of remaining characters start empty and are handed to the
    /// dialog as fields, while the description is fixed text and needs no reference.
    /// </summary>
    static UiAllianceOverlayDialogKick Kick(SceneObject forms)
    {
        var form = forms.Column(name: "Kick");
        var name = form.Text("", Theme.Subtitle, Align.MiddleCenter, "Player");
        form.Lines(UiTextTools.Localize("base.alliances.kick_description"), Theme.Body, align: Align.UpperCenter);
        var message = form.TextArea(UiTextTools.Localize("base.alliances.kick_text_placeholder"), MESSAGE_LINES);
        // Sets the height explicitly, apart from the number of lines given above; a change to one
        // constant usually calls for the other.
        message.SceneObject.Sized(height: MESSAGE_HEIGHT);
        var remaining = form.Text("", Theme.Label, Align.MiddleRight, "Characters left");
        return form.Add<UiAllianceOverlayDialogKick>(dialog =>
        {
            dialog.m_playerName = name;
            dialog.m_textArea = message;
            dialog.m_remainingCharacters = remaining;
        });
    }

    /// <summary>
    /// Only the name varies with the chosen member, so it is the one control that the dialog
    /// receives.
    /// </summary>
    static UiAllianceOverlayDialogTransferLeadership TransferLeadership(SceneObject forms)
    {
        var form = forms.Column(name: "Transfer leadership");
        var name = form.Text("", Theme.Subtitle, Align.MiddleCenter, "Player");
        form.Lines(UiTextTools.Localize("base.alliances.transfer_leadership_description"), Theme.Body, align: Align.UpperCenter);
        return form.Add<UiAllianceOverlayDialogTransferLeadership>(dialog => dialog.m_playerName = name);
    }

    static UiAllianceOverlayDialogDisband Disband(SceneObject forms)
    {
        var form = forms.Column(name: "Disband");
        // Starts empty and goes to the dialog, unlike the fixed descriptions of the kick and
        // transfer forms.
        var description = form.Lines("", Theme.Body, align: Align.UpperCenter, name: "Description");
        var field = form.Input();
        // The tuple assignment sets both fields in one expression; their order must match on both
        // sides.
        return form.Add<UiAllianceOverlayDialogDisband>(dialog => (dialog.m_description, dialog.m_securityInputField) = (description, field));
    }
}
