/*
 * Runs the card of the march that is selected on the map. AddListeners hands the id to
 * UiMarchEntry, which draws the march, while UpdateContent sets the owner's colour and the buttons
 * from the map's data. The entry drops the selection through UnselectEntitySignal once the march
 * ends or changes its phase.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>The march that is selected on the world map. The player can hurry his own ones, and call back those that are on their way out.</summary>
public sealed class UiMarchInfo : UiServerDrivenView
{
    [Inject] public MarchOrders Orders { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerProfileSignal { get; set; }
    [Inject] public WmUnselectEntitySignal UnselectEntitySignal { get; set; }

    [Authored] public UiMarchEntry m_marchEntry;
    [Authored] public Text m_owner;
    [Authored] public UiButton m_buttonBoost, m_buttonRecall, m_buttonInfo;

    /// <summary>
    /// Read from the selection at each use, so a click acts on the march that is selected at that
    /// moment.
    /// </summary>
    static long MarchId => SelectionModel.SelectedMarch;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The selection may have moved on to something else, and the questions about the selected
        // march below make sense only for a march.
        if (SelectionModel.SelectedWmEntityType != WmEntityType.March) return;
        var marches = Data.WmMarchDataProvider;
        bool isOwn = marches.SelectedMarchIsOwnMarch(), isRally = marches.GetTypeOfSelectedMarch() == WmMarchType.RallyAttack;
        m_owner.Color = isOwn ? Theme.Of(Relation.Own) : marches.IsAlly ? Theme.Of(Relation.Ally) : Theme.Of(Relation.Hostile);
        m_buttonBoost.SceneObject.SetActive(isOwn && !isRally);
        // A rally can be neither hurried nor recalled from here, even if it is the player's own,
        // and a march on its way back has nothing to be recalled from.
        m_buttonRecall.SceneObject.SetActive(isOwn && !isRally && !WmMarchDataModel.IsReturningMarch(marches.GetTypeOfSelectedMarch()));
        // The key depends on the march, so it is set again at each refresh.
        m_buttonRecall.SetOrder(MarchOrders.KeyOfRecall(MarchId));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.MarchData | UiLogicEventType.ExtendedMarchData);
        m_buttonBoost.SetClickCallback(OnBoost);
        m_buttonRecall.SetClickCallback(_ => Orders.Recall(MarchId));
        m_buttonInfo.SetClickCallback(OnInfo);
    }

    protected override void AddListeners()
    {
        m_marchEntry.Initialize(MarchId, gone: UnselectEntitySignal.Dispatch, leavesWhenChanged: true);
        // RallyId comes from the specialization, so Initialize has to run first. The button stays
        // if the march is known or has a rally to open instead.
        bool isKnown = !Data.AffairMarchDataProvider.IsUnknownMarch(MarchId) || m_marchEntry.RallyId > 0;
        m_marchEntry.m_infoButton!.SceneObject.SetActive(isKnown);
    }

    bool OnBoost(UiButton button)
    {
        OpenInventorySignal.Dispatch(UiInventoryContext.SpeedUpMarch, UiResourceType.Invalid, false, 0);
        return true;
    }

    bool OnInfo(UiButton button)
    {
        OpenPlayerProfileSignal.Dispatch((int)Data.WmMarchDataProvider.GetMarchOwnerId(-1));
        return true;
    }
}
