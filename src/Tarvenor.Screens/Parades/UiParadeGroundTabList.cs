/*
 * Keeps the two phase toggles and the view model's `TabType` in step. A click sets the tab, which
 * notifies the views, and each update switches on the toggle of the current tab.
 */
using Tarvenor.Ui.Hud.Actions;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>Switches between the siege phase and the main phase.</summary>
public sealed class UiParadeGroundTabList : UiParadeGroundView
{
    [Authored] public UiParadeGroundDialog m_dialog;
    [Authored] public Toggle m_siegeButton;
    [Authored] public Toggle m_mainButton;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        (ViewModel.TabType == ParadeGroundTabType.Siege ? m_siegeButton : m_mainButton).IsOn = true;
    }

    protected override void OnWake()
    {
        base.OnWake();
        // Reads the tab when called, so the page it describes has the tab chosen at that moment.
        m_dialog.m_dialog.GetCurrentPage = () => new ParadeGroundContext(ViewModel.TabType);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_siegeButton.Changed += isOn => Choose(isOn, ParadeGroundTabType.Siege);
        m_mainButton.Changed += isOn => Choose(isOn, ParadeGroundTabType.Main);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // A context without a tab leaves the shared tab as it was.
        if (LocalContext is ParadeGroundContext { m_tabType: not ParadeGroundTabType.None } context) ViewModel.TabType = context.m_tabType;
    }

    void Choose(bool isOn, ParadeGroundTabType tab)
    {
        // Ignores the toggle that goes off, and a toggle that `UpdateContent` sets to the current
        // tab; otherwise a mere refresh could close the troop details.
        if (!isOn || tab == ViewModel.TabType) return;
        ViewModel.TabType = tab;
        m_dialog.CloseTroopDetails();
    }
}
