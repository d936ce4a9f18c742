using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// The guardians of other players in the player's cage. One of them is always selected, so that the panel beside the list has something to show.
public sealed class UiCaptiveList : UiList
{
    [Inject] public UiSelectedGuardianChangedSignal GuardianChangedSignal { get; set; }

    /// Are shown with and without captives.
    [Authored] public SceneObject m_captives, m_emptyInfo;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var captives = Data.GuardianDataProvider.GetAllEnemyGuardians();
        m_captives.SetActive(captives.Count > 0);
        m_emptyInfo.SetActive(captives.Count == 0);
        BeginRefill();
        foreach (var captive in captives) ((UiCaptiveEntry)AddEntry()).Init(captive);
        EndRefill();
        int selected = m_activeEntryObjects.FindIndex(entry => ((UiCaptiveEntry)entry).Guardian == SelectionModel.SelectedGuardian);
        if (captives.Count > 0) SetSelectedEntry(Math.Max(0, selected), notify: true);
        else SelectionModel.SelectedGuardian = UniqueGuardianStruct.Null;
    }

    protected override void OnAfterSelectionChange(int old, int index)
    {
        if (GetEntry(index) is UiCaptiveEntry entry) SelectionModel.SelectedGuardian = entry.Guardian;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.GuardianData);
    }
}
