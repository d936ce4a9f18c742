/*
 * Shows the profile of the player in the shared selection, which holds an id, a name or neither.
 * AddListeners asks the service for the profile, and UpdateContent later resolves the id again and
 * calls ShowProfile or ShowLoading, depending on whether the data are there. The buttons get their
 * callbacks once, in OnWake, and act on m_profileId and m_allianceId as they stand at the click.
 * When the shown player changes, OnPlayerInfoChanged requests the profile again and updates a few
 * parts at once.
 */
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.Players;
using Tarvenor.Model.ThroneWars;
using Tarvenor.Net;
using Tarvenor.Rules;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>What a player is and has done. Without a selected id or name, it shows the player himself.</summary>
public sealed class UiPlayerProfileDialog : UiServerDrivenView
{
    const string LOADING_REPLACEMENT_STRING_KEY = "base.player_profile.loading_replacement_string";

    [Authored] public UiPlayerProfileImage m_image;
    [Authored] public Text m_playerName, m_playerTitle;
    [Authored] public StatPart m_playerPower;
    [Authored] public UiButton m_editPlayerNameButton, m_sendMailButton, m_gotoButton, m_changePlayerAvatarButton, m_showTitleDetailsButton;
    [Authored] public SceneObject m_staminaContainer;
    [Authored] public UiVipStatus m_vipStatus;
    [Authored] public UiPlayerProfileAllianceInfo m_allianceInfo;
    [Authored] public UiLeaderboardsLink m_leaderboardsLink;

    /// <summary>
    /// m_profileId is below 1 while a player known by name only is being looked up. m_allianceId is
    /// written by ShowProfile alone, so during loading it still belongs to the profile shown
    /// before; ShowLoading hides the alliance part meanwhile.
    /// </summary>
    int m_profileId, m_allianceId;
    /// <summary>
    /// The local player's VIP state at the last full refresh, kept to notice when it changes.
    /// </summary>
    bool m_isVip;

    [Inject] public IPlayerProfileService PlayerProfileService { get; set; }
    [Inject] public PlayerServicePlayerInfoChangedSignal PlayerInfoChangedSignal { get; set; }
    [Inject] public UiGotoPlayerSignal GotoPlayerSignal { get; set; }
    [Inject] public TitleOrders TitleOrders { get; set; }

    static IPlayerProfileDataProvider Profiles => Data.PlayerProfileDataProvider;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isVip = Data.VipDataProvider.IsActive();
        // VIP can run out without any other event, so the state is compared each second, and the
        // rest is skipped while it is the same. Updates of another type go on to the full refresh
        // even if the state has not changed.
        if (updateType == UiLogicEventType.OneSecondUpdate && isVip == m_isVip) return;
        m_isVip = isVip;
        // Resolved on each refresh, because a profile requested by name gets its id only when it
        // has arrived.
        m_profileId = ProfileSelection.Resolve();
        bool isOwn = Profiles.IsOwnProfile(m_profileId), isFriendly = Profiles.IsFriendlyProfile(m_profileId);
        // The own profile is tested first, so it keeps its own colour even if it also counts as
        // friendly.
        m_playerName.Color = Theme.Of(isOwn ? Relation.Own : isFriendly ? Relation.Ally : Relation.Neutral);
        m_gotoButton.SceneObject.SetActive(isFriendly);
        m_changePlayerAvatarButton.SceneObject.SetActive(isOwn);
        m_staminaContainer.SetActive(isOwn);

        bool isLoaded = Profiles.IsProfileLoaded(m_profileId);
        m_editPlayerNameButton.SceneObject.SetActive(isOwn && isLoaded);
        m_sendMailButton.SceneObject.SetActive(!isOwn && isLoaded);         // the mail needs the name
        if (isLoaded) ShowProfile(isOwn, isFriendly);
        else ShowLoading();
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.PlayerProfileData | UiLogicEventType.PlayerPower | UiLogicEventType.OneSecondUpdate);
        m_allianceInfo.SeDetailsButtonCallback(OnAllianceDetails);
        m_sendMailButton.SetClickCallback(OnSendMail);
        m_gotoButton.SetClickCallback(_ =>
        {
            GotoPlayerSignal.Dispatch(m_profileId);
            return true;
        });
        m_editPlayerNameButton.SetClickCallback(_ =>
        {
            OverlayStack?.Push(OverlayType.ChangeName, null);
            return true;
        });
        m_changePlayerAvatarButton.SetClickCallback(_ => DialogType.ChangeAvatar.OpenDialog(closeOthers: true));
        m_showTitleDetailsButton.SetClickCallback(OnTitleDetails);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        PlayerInfoChangedSignal.AddListener(OnPlayerInfoChanged);
        m_profileId = SelectionModel.SelectedPlayerId;
        string name = SelectionModel.SelectedPlayerProfileNickName ?? "";
        // For a name without an id, the method has to end here. Going on would put the player's
        // own id into the selection, and ProfileSelection.Resolve would then no longer look up the
        // name.
        if (m_profileId < 1 && name != "")
        {
            PlayerProfileService.GetByNickName(name);
            return;
        }
        // The id goes into the selection as well, so that whatever calls ProfileSelection.Resolve,
        // such as the stats entries, shows the same player.
        if (m_profileId < 1) m_profileId = SelectionModel.SelectedPlayerId = Data.PlayerDataProvider.GetId();
        RequestProfile(m_profileId);
    }

    protected override void RemoveListeners()
    {
        PlayerInfoChangedSignal.RemoveListener(OnPlayerInfoChanged);
        base.RemoveListeners();
    }

    void RequestProfile(int id) => PlayerProfileService.Get(id);

    /// <summary>Shows what has changed while the new profile is on its way.</summary>
    void OnPlayerInfoChanged(Shr.PlayerInfo player, ServerActionType action)
    {
        // The signal can be about another player than the one shown, whose data must not end up in
        // this dialog.
        if (player.id != m_profileId) return;
        RequestProfile(player.id);
        m_playerName.Value = ForeignText.Clean(player.name ?? "");
        m_image.AvatarId = player.avatar;
        m_vipStatus.Init(new(player));
        // The title is read from the profile data and not from the player info that has come with
        // the signal.
        ShowTitle(Profiles.IsOwnProfile(m_profileId));
    }

    /// <summary>
    /// Hides the parts that would otherwise still tell about the profile shown before. ShowProfile
    /// decides about each of them again once the data are there.
    /// </summary>
    void ShowLoading()
    {
        m_playerName.Value = UiTextTools.Localize(LOADING_REPLACEMENT_STRING_KEY);
        m_playerPower.Show(m_playerName.Value);
        m_vipStatus.SceneObject.SetActive(false);
        m_allianceInfo.SceneObject.SetActive(false);
        m_playerTitle.SceneObject.SetActive(false);
        m_showTitleDetailsButton.SceneObject.SetActive(false);
    }

    void ShowProfile(bool isOwn, bool isFriendly)
    {
        LuminaAnswers.LogPlayerProfileOpened(isOwn);
        // Whoever is not friendly gets the ring of an enemy. On the own profile isOwn decides,
        // since the portrait tests it before isEnemy.
        m_image.Initialize(Profiles.GetAvatar(m_profileId), isRallyInitiator: false, isOwn, m_profileId, isEnemy: !isFriendly);
        m_playerName.Value = ForeignText.Clean(Profiles.GetName(m_profileId));
        m_playerPower.Show(UiTextTools.FormatValueWithDigitGrouping(Profiles.GetPower(m_profileId), asIncrement: false));
        m_vipStatus.Init(Profiles.GetPlayerInfo(m_profileId));
        ShowTitle(isOwn);
        bool isMember = Profiles.TryGetAllianceInfo(m_profileId, out var alliance);
        m_allianceInfo.SceneObject.SetActive(isMember);
        if (isMember) m_allianceInfo.SetContent(alliance.m_allianceId, alliance.m_allianceTag, alliance.m_allianceName, alliance.m_playerRank);
        // Kept for OnAllianceDetails, which needs it at the click.
        m_allianceId = alliance.m_allianceId;
        m_leaderboardsLink.SetTarget(UiLeaderboardContext.Players, UiLeaderboardType.ByPower, m_profileId);
    }

    /// <summary>Titles come from the ruler of the throne, who can change them here.</summary>
    void ShowTitle(bool isOwn)
    {
        // While throne wars are disabled, the title counts as empty and the details button is
        // hidden too.
        bool isEnabled = Data.FeatureFlagDataProvider.IsThroneWarsEnabled();
        string title = isEnabled ? Profiles.GetTitle(m_profileId) ?? "" : "";
        m_playerTitle.SceneObject.SetActive(title != "");
        m_playerTitle.Value = UiTextTools.GetPlayerTitle(title);
        // A player without a title still gets the button if the viewer is the ruler and looks at
        // somebody else, because a title can then be given. With a title, the button shows for
        // each viewer.
        m_showTitleDetailsButton.SceneObject.SetActive(isEnabled && (title != "" || !isOwn && Data.PlayerDataProvider.IsRuler()));
    }

    bool OnAllianceDetails(UiButton button)
    {
        // The player's own alliance opens in the alliance screen, and another one opens in the
        // info dialog, which needs the id.
        if (m_allianceId == Data.PlayerDataProvider.GetAllianceId())
            return DialogType.Alliances.OpenDialog(new AllianceContext(AllianceSubScreenType.AllianceOverview), closeOthers: true);
        return DialogType.AllianceInfo.OpenDialog(new AllianceInfoContext(m_allianceId), closeOthers: true);
    }

    bool OnSendMail(UiButton button)
    {
        SelectionModel.SelectedMailRecipient = Profiles.GetName(m_profileId) ?? "";
        return DialogType.CreateMail.OpenDialog(closeOthers: true);
    }

    /// <summary>
    /// The menu opens from the callback and not at the click, since it needs the titles that are
    /// loaded first. The result of Load is passed on as the answer to the click.
    /// </summary>
    bool OnTitleDetails(UiButton button) => TitleOrders.Load(WhileOpen(static () => DialogType.KingTitlesMenu.OpenDialog(closeOthers: true)));
}
