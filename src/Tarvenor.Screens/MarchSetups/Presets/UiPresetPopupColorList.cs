using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.MarchSetups.Presets;

/// <summary>The colours that presets can have.</summary>
public sealed class UiPresetPopupColorList : UiList
{
    int m_selectionIndex;

    [Authored] public MappingHexToColor m_colors;

    public string GetSelectedHexColor() => m_colors.GetKeyByIndex(m_selectionIndex);

    /// <summary>An unknown colour selects the first one.</summary>
    public void SetSelectedEntryByHexColor(string hexColor)
    {
        m_selectionIndex = Math.Max(0, m_colors.GetIndexOf(hexColor));
        SetSelectedEntry(m_selectionIndex, notify: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        for (int i = 0; i < m_colors.GetEntryCount(); i++) ((UiPresetPopupColorEntry)AddEntry()).Show(m_colors.GetValueByIndex(i));
        EndRefill();
        SetSelectedEntry(m_selectionIndex, notify: false);
    }

    /// <summary>A refill clears the selection for a moment, which must not lose the chosen colour.</summary>
    protected override void OnAfterSelectionChange(int old, int index)
    {
        if (index >= 0) m_selectionIndex = index;
    }
}
