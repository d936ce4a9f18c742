/*
 * Draws the marches of the selected building anew when march data, building data or the player's
 * rank changes. Both UpdateContent and OnRankChanged lead to UpdateList, which builds a fresh list
 * view model, gives it to the top area, passes the remaining marches to the list and sets the
 * buttons. The building id comes from the selection at each use and isn't stored.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Marches;

/// <summary>The marches at the selected building, and the buttons to send one more or all of them home.</summary>
public sealed class UiAllianceBuildingMarchesListView : UiServerDrivenView
{
    [Authored] public UiAllianceBuildingMarchesListTopArea m_topArea;
    [Authored] public UiAllianceBuildingMarchesList m_marchesList;
    [Authored] public SceneObject m_marchesContainer, m_noMarchesContainer, m_join, m_disbandAll;
    [Authored] public UiButton m_joinButton, m_disbandButton;

    [Inject] public AllianceBuildingMarchActionHandler ActionHandler { get; set; }
    [Inject] public AllianceOwnPlayerRankChangeSignal OwnPlayerRankChangeSignal { get; set; }

    /// <summary>
    /// -1 if no building is selected.
    /// </summary>
    static long BuildingId => SelectionModel.SelectedAllianceBuilding?.Id ?? -1;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateList();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ExtendedMarchData | UiLogicEventType.AllianceBuildingData);
        m_joinButton.SetClickCallback(_ => ActionHandler.OnMarchStart(BuildingId));
        m_disbandButton.SetClickCallback(OnDisbandClicked);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        OwnPlayerRankChangeSignal.AddListener(OnRankChanged);
    }

    protected override void RemoveListeners()
    {
        OwnPlayerRankChangeSignal.RemoveListener(OnRankChanged);
        base.RemoveListeners();
    }

    void UpdateList()
    {
        // Without data for the building, the view keeps what it showed last.
        if (Data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(BuildingId) == null) return;
        var marches = new UiAllianceBuildingAllianceBuildingMarchEntryListViewModel(BuildingId, Data);
        m_marchesContainer.SetActive(marches.HasMarchEntry);
        m_noMarchesContainer.SetActive(!marches.HasMarchEntry);
        // Has to follow the switching of the containers, because the top area fills its row only
        // if that is active in the hierarchy.
        m_topArea.SetViewModel(marches);
        m_marchesList.SetContent(marches.GetMarchList());
        m_join.SetActive(marches.CanSendMarch);
        m_joinButton.Get<ButtonPart>()!.Caption!.Value =
            UiTextTools.Localize("base.alliance_buildings_marches", marches.HasMarchEntry ? "join" : "start", useCache: true);
        m_disbandAll.SetActive(marches.HasMarchEntry && Data.AllianceDataProvider.HasPermission(UiAlliancePermission.DisbandAllAllianceBuildingMarches));
        m_disbandButton.SetOrder(AllianceBuildingOrders.KeyOf(BuildingId));
    }

    /// <summary>
    /// A new rank can bring or take the permission to disband, so the buttons are worked out again.
    /// </summary>
    void OnRankChanged(bool isPromoted) => UpdateList();

    bool OnDisbandClicked(UiButton button)
    {
        // Taken before the question is asked, so that the order goes to the building the player
        // was asked about, even if the selection changes meanwhile.
        long building = BuildingId;
        MessageBox?.ShowAbandonMarchAllianceBuilding(_ => ActionHandler.OnDisband(building));
        return true;
    }
}
