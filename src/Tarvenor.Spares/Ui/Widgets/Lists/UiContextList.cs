namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>One entry for each of some values.</summary>
public class UiContextList<T, TEntry> : UiList where T : struct, Enum where TEntry : UiListContextEntry<T>
{
    [Authored] public T[] m_contextTypes = [];
    [Authored] public T m_selectedContext;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (GetEntryCount() == m_contextTypes.Length) return;
        BeginRefill();
        foreach (var context in m_contextTypes) ((TEntry)AddEntry()).Initialize(context);
        EndRefill();
        SetSelectedContext(m_selectedContext);
    }

    /// <summary>Selects without notifying. If no entry has the value, the selection stays.</summary>
    public void SetSelectedContext(T context)
    {
        m_selectedContext = context;
        int index = m_activeEntryObjects.FindIndex(e => EqualityComparer<T>.Default.Equals(((TEntry)e).GetContext(), context));
        if (index >= 0) SetSelectedEntry(index, notify: false);
    }
}
