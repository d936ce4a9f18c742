using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>The dialogs that the player can go back to, each with the selection at the time it was opened.</summary>
sealed class DialogHistory
{
    const int MAX_HISTORY_SIZE = 10;

    /// <summary>The newest step is the last one.</summary>
    readonly List<(DialogInfo Dialog, HistoryEntry Step)> m_steps = [];

    public bool CanGoBack => m_steps.Count > 1;
    public (DialogInfo Dialog, HistoryEntry Step)? Last => m_steps.Count > 0 ? m_steps[^1] : null;
    /// <summary>The dialog before the last one.</summary>
    public IUiSceneLoader? Previous => CanGoBack ? m_steps[^2].Step.m_dialog : null;

    public void Add(DialogInfo info)
    {
        if (m_steps.Count >= MAX_HISTORY_SIZE) m_steps.RemoveAt(0);
        m_steps.Add((info, Step(info)));
    }

    /// <summary>If the dialog is already open with the same context, only adds a step, so that going back restores the previous selection.</summary>
    public bool OnlyUpdate(DialogInfo info, DialogInfo current)
    {
        var step = Step(info);
        for (int i = 0; i < m_steps.Count - 1; i++)
        {
            if (m_steps[i] != (info, step)) continue;
            m_steps.RemoveAt(i);
            return false;
        }
        if (info != current) return false;
        if (Last != (info, step)) m_steps.Add((info, step));            // the way back would stop at the same place twice
        return true;
    }

    /// <summary>The open dialog has turned to another page, to which the way back now leads.</summary>
    public void UpdateLast(DialogInfo old, DialogInfo info)
    {
        if (Last is var (dialog, step) && dialog == old) m_steps[^1] = (info, step);
    }

    public void Clear(bool keepLast) => m_steps.RemoveRange(0, Math.Max(0, m_steps.Count - (keepLast ? 1 : 0)));

    public void CloseAll(bool immediate)
    {
        for (int i = m_steps.Count - 1; i >= 0; i--) m_steps[i].Dialog.Close(immediate);
        m_steps.Clear();
    }

    public void Remove(IUiSceneLoader? dialog) => m_steps.RemoveAll(step => step.Step.m_dialog == dialog);
    public void Remove(DialogType[] dialogs) => m_steps.RemoveAll(step => dialogs.Contains(step.Dialog.m_dialogType));

    public void RemoveLast()
    {
        if (m_steps.Count > 0) m_steps.RemoveAt(m_steps.Count - 1);
    }

    public void RemovePrevious()
    {
        if (m_steps.Count > 1) m_steps.RemoveAt(m_steps.Count - 2);
    }

    /// <summary>Makes several last steps of the same dialog type one.</summary>
    public void CollapseLast()
    {
        while (CanGoBack && m_steps[^2].Dialog.m_dialogType == m_steps[^1].Dialog.m_dialogType) RemoveLast();
    }

    static HistoryEntry Step(DialogInfo info) => HistoryEntry.Now(info, UiView.SelectionModel, UiView.Data.StateModel);
}
