using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>The body of the barracks and of the stronghold.
/// It shows either the list of troops, with the running order above it, or the page of one troop.</summary>
public sealed class UiBarracks : UiServerDrivenView
{
    bool m_showsStronghold;

    [Authored] public UiDialog m_dialog;
    [Authored] public Text m_headline;
    [Authored] public SceneObject m_list;
    [Authored] public SceneObject m_info;
    [Authored] public UiTierCategoryList m_tiers;
    [Authored] public UiBarracksProgress m_progress;
    [Authored] public UiTroopInfoBarracks m_troopInfo;

    /// <summary>False in the barracks.</summary>
    public static bool IsStronghold => SelectionModel.BuildingType == UiBuildingType.Stronghold;

    /// <summary>The troop that the selected building is training; `INVALID` while it is idle.</summary>
    public static UiTroopId TypeInProduction =>
        IsStronghold ? Data.TroopProgressProvider.GetProducedFortificationType() : Data.TroopProgressProvider.GetProducedTroopType();

    public void SwitchToTroopInfo(UiTroopId type)
    {
        m_troopInfo.SetTroopType(type);
        SwitchTo(troopList: false);
    }

    public void SwitchToTroopList(bool updateButton = true) => SwitchTo(troopList: true, updateButton);

    public void SwitchTo(bool troopList, bool updateButton = true)
    {
        m_list.SetActive(troopList);
        m_info.SetActive(!troopList);
        if (!troopList) m_troopInfo.NotifyDirty(delayedUpdate: false);
        if (updateButton) m_dialog.EnableBackButton(troopList ? null : OnBack, useBackImage: !troopList);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_progress.SceneObject.SetActive(TypeInProduction != UiTroopId.INVALID);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.TroopData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ShowSelectedBuilding();
        if (DialogManager?.GoingBack != true) m_tiers.Restart();
    }

    /// <summary>Both buildings share this dialog, and a notification can lead from one to the other without closing it.</summary>
    protected override void OnFrame()
    {
        if (SelectionModel.BuildingType is not (UiBuildingType.Barracks or UiBuildingType.Stronghold) || IsStronghold == m_showsStronghold) return;
        ShowSelectedBuilding();
        m_tiers.NotifyDirty();
        m_progress.NotifyDirty();
        NotifyDirty();
    }

    /// <summary>The page of a troop stays open only for a player who comes back to it, for example from the inventory.</summary>
    void ShowSelectedBuilding()
    {
        m_showsStronghold = IsStronghold;
        m_headline.Value = UiTextTools.GetBuildingName(IsStronghold ? UiBuildingType.Stronghold : UiBuildingType.Barracks);
        m_dialog.SetTopBarTitle(m_headline.Value, localize: false);
        m_dialog.SetTopBarResources(UiResourceType.Gold, IsStronghold ? UiResourceType.Brick : UiResourceType.Food);
        bool fitsBuilding = Data.TroopDataProvider.IsFortification(m_troopInfo.GetTroopType()) == IsStronghold;
        SwitchTo(troopList: !(m_info.ActiveSelf && fitsBuilding && DialogManager?.GoingBack == true));
    }

    /// <summary>Returns false, which keeps the dialog open.</summary>
    bool OnBack(UiButton button)
    {
        SwitchToTroopList();
        return false;
    }
}
