using Tarvenor.Services.Logging;
using Tarvenor.Ui.Framework.Profiling;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>Collects the changes of a frame and refreshes each affected view once. Changes caused by a refresh are shown in the same frame.</summary>
public abstract class UiServerDrivenViewManagerBase : IUiServerDrivenViewManager
{
    /// <summary>Limits the passes, so that views which change data in their refresh cannot stall the frame.</summary>
    const int MAX_PASSES = 10;

    readonly HashSet<UiServerDrivenView> m_activeViews = [], m_toBeAdded = [], m_toBeRemoved = [];
    readonly OneSecondRotation m_oneSecondUpdates = new();
    readonly Action<UiServerDrivenView> m_updateEachSecond;
    UiLogicEventType m_dirtyEvents;
    bool m_updating, m_hasDirtyViews;

    protected UiServerDrivenViewManagerBase() => m_updateEachSecond = view => UpdateView(view, m_dirtyEvents | UiLogicEventType.OneSecondUpdate);

    public void Process()
    {
        m_oneSecondUpdates.Advance(Time.Delta, m_updateEachSecond);
        for (int pass = 0; pass < MAX_PASSES && (m_dirtyEvents != 0 || m_hasDirtyViews); pass++)
        {
            var mask = m_dirtyEvents;
            m_dirtyEvents = 0;
            m_hasDirtyViews = false;
            App.RunFirstFrames();       // Newly enabled views need their OnFirstFrame before their first refresh.
            UpdateViews(mask);
        }
    }

    /// <summary>Subclasses call this for each change of a model.</summary>
    public void NotifyEventOccured(UiLogicEventType events) => m_dirtyEvents |= events & ~UiLogicEventType.OneSecondUpdate;

    public virtual bool NotifyDirty(UiServerDrivenView view) => m_hasDirtyViews = true;

    public void NotifyAllDirty()
    {
        foreach (var view in m_activeViews) view.Dirty = true;
        m_hasDirtyViews = true;
    }

    public virtual void Add(UiServerDrivenView view)
    {
        if (m_toBeRemoved.Remove(view)) m_oneSecondUpdates.Update(view);
        if (m_updating) m_toBeAdded.Add(view);
        else AddToActiveList(view);
    }

    public virtual void Remove(UiServerDrivenView view)
    {
        m_toBeAdded.Remove(view);
        if (m_updating) m_toBeRemoved.Add(view);
        else RemoveFromActiveList(view);
    }

    public void NotifyLogin()
    {
        foreach (var view in m_activeViews)
        {
            if (!IsShown(view)) continue;
            try
            {
                view.OnLogin();
            }
            catch (Exception e)
            {
                Report(view, e);
            }
        }
    }

    void UpdateViews(UiLogicEventType mask)
    {
        m_updating = true;
        foreach (var view in m_activeViews)
            if (IsShown(view) && ((mask & view.EventType) != 0 || view.Dirty)) UpdateView(view, mask);
        ApplyPendingListUpdates();
        m_updating = false;
    }

    static void UpdateView(UiServerDrivenView view, UiLogicEventType events)
    {
        try
        {
            view.UpdateContent(view.Dirty ? events | UiLogicEventType.WasDirty : events);
            view.ResetDirty();
        }
        catch (Exception e)
        {
            view.Dirty = IsShown(view);     // It is refreshed again with the next change of any data, a closed one when it opens.
            Report(view, e);
        }
        UiServerDrivenViewProfiler.Instance?.Add(view);
    }

    static bool IsShown(UiServerDrivenView view) => view.Exists() && view.IsActiveAndEnabled;

    static void Report(UiServerDrivenView view, Exception e) => Logger.Exception(view.SceneObject, nameof(UiServerDrivenView), e);

    void AddToActiveList(UiServerDrivenView view)
    {
        m_activeViews.Add(view);
        m_oneSecondUpdates.Update(view);
    }

    void RemoveFromActiveList(UiServerDrivenView view)
    {
        m_activeViews.Remove(view);
        m_oneSecondUpdates.Remove(view);
    }

    void ApplyPendingListUpdates()
    {
        foreach (var view in m_toBeRemoved) RemoveFromActiveList(view);
        foreach (var view in m_toBeAdded) AddToActiveList(view);
        m_toBeRemoved.Clear();
        m_toBeAdded.Clear();
    }
}
