/*
 * Decides what the teleport card offers for the selected tile and sends the order. UpdateContent
 * looks for an obstacle to any move, asks for the alliance's place when the alliance has changed,
 * and redraws both offers; OnAllianceLocationReceived stores the answer and marks the content
 * dirty. A use or purchase in either offer ends in HandleTeleportItem, which confirms the
 * teleportation before sending the order. Success closes the card; failure revokes the
 * confirmation and, if the card is still active, activates the teleport again.
 */
using Tarvenor.Core;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Teleports;

/// <summary>Moves the city to the selected tile with a teleport item. The card stays open until the server has confirmed the move.</summary>
public sealed class UiTeleportDialog : UiTeleportDialogBase
{
    [Authored] public Text m_teleportWarning;
    [Authored] public SceneObject m_itemTeleportGroup;
    [Authored] public TeleportOffer m_advanced, m_alliance;
    [Authored] public UiButton m_allianceGotoButton, m_joinAllianceButton;
    [Authored] public UiCoordinatesNavigator m_navigator;

    /// <summary>The tile of the citadel or of the leader's city; null until the server has sent it.</summary>
    IntVector2? m_allianceLocation;
    /// <summary>
    /// The alliance id that m_allianceLocation belongs to or was requested for; 0 makes
    /// LocateAlliance ask again for any other id.
    /// </summary>
    int m_locatedAlliance;
    bool m_isAllianceLocationCitadel;

    [Inject] public IDynamicMapDataService DynamicMapDataService { get; set; }
    [Inject] public MapDataActivateTeleportSignal ActivateTeleportSignal { get; set; }
    [Inject] public ResponseAllianceCoordinatesSignal ResponseCoordinatesSignal { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    /// <summary>
    /// Read from the selection each time, so a check or an order uses the tile that is selected at
    /// that moment.
    /// </summary>
    static IntVector2 Target => SelectionModel.SelectedMapPosition;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        string obstacle = GetObstacle();
        m_teleportWarning.Value = obstacle;
        m_teleportWarning.SceneObject.SetActive(obstacle != "");
        m_itemTeleportGroup.SetActive(obstacle == "");
        m_advanced.Show();
        LocateAlliance();
        ShowAllianceOffer();
    }

    protected override bool OnTeleportCanceled(UiButton button) => Close();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_advanced.SetCallbacks(HandleTeleportItem, OnTeleportCanceled);
        m_alliance.SetCallbacks(HandleTeleportItem, OnTeleportCanceled);
        m_allianceGotoButton.SetClickCallback(OnGoToAlliance);
        m_joinAllianceButton.SetClickCallback(_ => DialogManager?.OpenByType(DialogType.Alliances, closeOthers: true, overrideAddToHistory: false) ?? false);
        UpdateEventType(UiLogicEventType.ItemData | UiLogicEventType.PlayerData | UiLogicEventType.ExtendedMarchData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // Forgets the located alliance whenever listening starts, so that its place is requested
        // anew.
        m_locatedAlliance = 0;
        ResponseCoordinatesSignal.AddListener(OnAllianceLocationReceived);
        if (ApplicationModel.OnMap) ActivateTeleportSignal.Dispatch();
    }

    protected override void RemoveListeners()
    {
        ResponseCoordinatesSignal.RemoveListener(OnAllianceLocationReceived);
        base.RemoveListeners();
    }

    /// <summary>Why the city cannot move, or not to the selected tile, which is always close to the throne. Empty if it can.</summary>
    string GetObstacle()
    {
        // Marches are checked first because they bar every move; the checks below concern the tile
        // and apply only while throne wars are enabled.
        if (Data.ExtendedMarchDataProvider.HasAnyMarch()) return UiTextTools.Localize("base.obelisk.teleport_impossible_ongoing_marches");
        if (!Data.FeatureFlagDataProvider.IsThroneWarsEnabled()) return "";
        if (Data.ThroneWarsDataProvider.IsReservedGround(Target)) return UiTextTools.Localize("base.map.teleport_reserved_ground");
        // A tile outside the throne locations gives level 0. With a lock of 10, a palace of level
        // 9 gets the warning naming 10, and level 10 passes.
        int level = Data.ThroneWarsDataProvider.GetLocationByCoordinates(Target)?.battleGroundLevelLock ?? 0;
        return PlayerModel.PlayerInfo?.palaceLevel >= level ? "" : UiTextTools.Fill("base.map.teleport_battleground", level);
    }

    /// <summary>Asks the server for the place once for each alliance, because the player can join or lose one while the card is open.</summary>
    void LocateAlliance()
    {
        int alliance = Data.PlayerDataProvider.GetAllianceId();
        // Below, the id is stored and the old place dropped before asking, so repeated updates
        // send no second request and a former alliance's place is not used.
        if (alliance == m_locatedAlliance) return;
        (m_locatedAlliance, m_allianceLocation) = (alliance, null);
        if (Data.PlayerDataProvider.InAlliance()) DynamicMapDataService.AllianceCoordinates();
    }

    void ShowAllianceOffer()
    {
        bool inAlliance = Data.PlayerDataProvider.InAlliance();
        // An unknown place does not count as too far; it leads to the searching hint below. Only a
        // known one is measured against the target.
        bool isTooFar = inAlliance && m_allianceLocation is { } center && !Data.TeleportDataProvider.IsValidAllianceTeleportDistance(center, Target);
        m_joinAllianceButton.SceneObject.SetActive(!inAlliance);
        m_allianceGotoButton.SceneObject.SetActive(isTooFar);
        // The first reason that holds wins: no alliance, place unknown, out of range. An empty
        // text leaves the item usable.
        m_alliance.Show(
            !inAlliance ? UiTextTools.AddHintPrefix(UiTextTools.Localize("base.map.teleport_hint_join_alliance"))
            : m_allianceLocation == null ? UiTextTools.Localize("base.map.teleport_finding_alliance")
            : isTooFar ? GetRangeHint()
            : "");
    }

    string GetRangeHint() => UiTextTools.Fill(
        m_isAllianceLocationCitadel ? "base.map.teleport_hint_alliance_citadel_out_of_range" : "base.map.teleport_hint_alliance_leader_out_of_range",
        UiTextTools.FormatMapDistance(Data.TeleportDataProvider.GetAllianceTeleportRange(), withPostfix: true));

    void OnAllianceLocationReceived(int x, int y, bool isCitadel)
    {
        m_allianceLocation = new(x, y);
        m_isAllianceLocationCitadel = isCitadel;
        NotifyDirty();
    }

    /// <summary>The selection can end while the player is being asked about the price.</summary>
    bool HandleTeleportItem(string itemId)
    {
        // Without a selected tile no order is sent, though the click still returns true.
        if (SelectionModel.SelectedWmEntityType != WmEntityType.Tile) return true;
        ConfirmTeleportation();
        Orders.ToTile(itemId, Target, done: WhileOpen(m_teleportSound, () => Close()), OnFailed);
        return true;
    }

    void OnFailed(AnswerFailure failure)
    {
        RevokeTeleportation();
        if (IsActiveAndEnabled) ActivateTeleportSignal.Dispatch();
    }

    bool OnGoToAlliance(UiButton button)
    {
        if (m_allianceLocation is not { } location) return false;
        DialogManager?.CloseAll(immediate: false);
        // The place was copied into location above, so closing the dialogs cannot take it away.
        m_navigator.NavigateTo(location);
        return true;
    }

    static bool Close() => DialogManager?.CloseCurrent(DialogType.Teleport) ?? false;
}
