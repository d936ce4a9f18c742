using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Widgets.Filters;

/// <summary>The options of a filter popup. It reports the position of the one that is clicked.</summary>
public sealed class UiFilterList : UiList
{
    OnEntrySelected? m_onSelectedChangedCallback;

    public void UpdateContent(FilterViewModel filter)
    {
        m_onSelectedChangedCallback = filter.OnEntrySelectedCallback;
        BeginRefill();
        foreach (var option in filter.Entries) ((UiFilterEntry)AddEntry()).UpdateContent(option);
        EndRefill();
    }

    protected override void SetEntrySelected(int index, bool selected)
    {
        base.SetEntrySelected(index, selected);
        if (selected) m_onSelectedChangedCallback?.Invoke(index);
    }
}
