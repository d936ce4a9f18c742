/*
 * Shows one title with the actions that suit the viewer. UpdateContent works out from the ruler's
 * rights, the bearer and the chosen player which buttons and which hint appear. A free title is
 * assigned at once, while a taken one first leads to the AssignTitle question, which sends the
 * change itself. Changes go through TitleOrders, and when one is done the overlay closes and a
 * profile follows.
 */
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.ThroneWars;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>One title. The ruler gives it to the player whose profile was opened last, or takes it away.</summary>
public sealed class UiKingTitleInfoOverlay : UiServerDrivenView
{
    [Authored] public ThroneWarsTitleEntry m_throneWarsTitleEntry;
    [Authored] public UiButton m_assignButton, m_removeButton, m_gotoProfileButton, m_closeButton;
    /// <summary>Tells the ruler who gets the title, or how to choose a player.</summary>
    [Authored] public Text m_hint;

    [Inject] public TitleOrders Orders { get; set; }
    [Inject] public IPlayerProfileService ProfileService { get; set; }
    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerProfileSignal { get; set; }

    /// <summary>
    /// Read from the shared selection on each use, so a button acts on the player selected at the
    /// click. Values below 1 mean that nobody is chosen.
    /// </summary>
    static int ChosenPlayer => SelectionModel.SelectedPlayerId;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (LocalContext is not UiTitleInfoData { Title: var title } data) return;
        m_throneWarsTitleEntry.Setup(title, data.PlayerInfo, enableButtons: false);
        // The name is narrower than it sounds: it is false for the ruler's own title too, so that
        // one can be neither given away nor removed here.
        bool isRuler = Data.PlayerDataProvider.IsRuler() && !title.isRuler, isAssigned = data.PlayerInfo != null;
        string? name = Data.PlayerProfileDataProvider.GetName(ChosenPlayer);
        // The name is null until the chosen profile is known. The ruler himself and the present
        // bearer are left out: if player 7 bears the title and is chosen, only removal is offered.
        bool canAssign = isRuler && name != null && ChosenPlayer != Data.PlayerDataProvider.GetId() && ChosenPlayer != data.PlayerInfo?.id;
        m_assignButton.SceneObject.SetActive(canAssign);
        // Three cases: the name of the chosen player, the advice to choose one while the title is
        // free, or no text, which hides the hint on the next line.
        m_hint.Value = canAssign ? UiTextTools.Fill("base.thronewars.title_for", ForeignText.Clean(name))
            : isRuler && !isAssigned ? UiTextTools.Localize("base.thronewars.choose_player")
            : "";
        m_hint.SceneObject.SetActive(m_hint.Value != "");
        m_removeButton.SceneObject.SetActive(isRuler && isAssigned);
        // The profile button takes the place of the removal button: it is for viewers who cannot
        // change a title that has a bearer.
        m_gotoProfileButton.SceneObject.SetActive(isAssigned && !isRuler);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The profile data bring the chosen player's name, which may arrive after the overlay has
        // opened; the player data tell whether the viewer still rules.
        UpdateEventType(UiLogicEventType.PlayerProfileData | UiLogicEventType.PlayerData);
        m_assignButton.SetOrder(TitleOrders.ChangeKey);
        m_removeButton.SetOrder(TitleOrders.ChangeKey);
        m_assignButton.SetClickCallback(OnAssign);
        // A null title takes the present one away from its bearer. A free title does not match the
        // pattern, so the click returns false and sends nothing.
        m_removeButton.SetClickCallback(_ => LocalContext is UiTitleInfoData { PlayerInfo: { } bearer } && Change(bearer.id, title: null));
        m_gotoProfileButton.SetClickCallback(_ => LocalContext is UiTitleInfoData { PlayerInfo: { } bearer } && ShowProfile(bearer.id));
        m_closeButton.SetClickCallback(_ => Close());
    }

    /// <summary>The ruler may have looked at another profile since.</summary>
    protected override void AddListeners()
    {
        base.AddListeners();
        // Without the profile there is no name, and the assign button would stay hidden. A loaded
        // profile is not requested again.
        if (ChosenPlayer >= 1 && !Data.PlayerProfileDataProvider.IsProfileLoaded(ChosenPlayer)) ProfileService.Get(ChosenPlayer);
    }

    static bool Close()
    {
        OverlayStack?.Close(OverlayType.TitleInfo, immediate: false);
        return true;
    }

    bool OnAssign(UiButton button)
    {
        if (LocalContext is not UiTitleInfoData { Title.title: var title }) return false;
        // Asked at the click, since the title may have found a bearer after this overlay received
        // its context.
        if (!Data.ThroneWarsDataProvider.IsTitleAlreadyAssigned(title)) return Change(ChosenPlayer, title);
        OverlayStack?.Push(
            OverlayType.AssignTitle, new UiConfirmTitleReassignmentData(ChosenPlayer, Data.ThroneWarsDataProvider.GetPlayerNameForTitle(title), title));
        return true;
    }

    /// <summary>
    /// The overlay closes only when the order is done. After giving a title the path goes on
    /// through LeaveFor of the title list; after a removal it opens the profile of the player who
    /// lost it.
    /// </summary>
    bool Change(int playerId, string? title) => Orders.Change(playerId, title, confirmed: false, done: WhileOpen(() =>
    {
        Close();
        if (title != null) UiKingTitlesMenuDialog.LeaveFor(playerId, OpenPlayerProfileSignal);
        else OpenPlayerProfileSignal.Dispatch(playerId);
    }));

    /// <summary>
    /// Nothing is ordered here, so the overlay closes at once, before the profile opens.
    /// </summary>
    bool ShowProfile(int playerId)
    {
        Close();
        OpenPlayerProfileSignal.Dispatch(playerId);
        return true;
    }
}
