/*
 * Keeps at most one lock symbol and one timer per building slot, in two dictionaries keyed by the
 * slot's scene object. The show methods reuse an existing marker or clone the template, so they
 * can be called repeatedly. A lock symbol is destroyed at once, while a timer closes by itself and
 * then reports through Destroyed that its entry can go. DestroyAll removes both kinds without
 * fading.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>The markers over the city's buildings: timers of building work, locks, and the alliance's help requests.</summary>
public sealed class UiOverlay3DView : UiView
{
    readonly Dictionary<SceneObject, UiOverlay3DLockSymbol> m_visibleLockSymbols = [];
    readonly Dictionary<SceneObject, UiOverlay3DProgressBar> m_visibleProgressElements = [];
    bool m_showsLocks = true;

    /// <summary>Templates. Their copies get the same parent.</summary>
    [Authored] public UiOverlay3DLockSymbol m_lockSymbolTemplate;
    [Authored] public UiOverlay3DProgressBar m_progressTemplate;
    [Authored] public UiOverlay3DHelpRequests m_helpRequests;
    /// <summary>The parent of all lock symbols.</summary>
    [Authored] public SceneObject m_lockedContainer;

    public void ShowProgress(SceneObject slot, int slotId, bool instant)
    {
        if (!m_visibleProgressElements.TryGetValue(slot, out var timer))
        {
            timer = m_visibleProgressElements[slot] = UiBehaviour.CloneScenode(m_progressTemplate);
            // Subscribed only for a new clone, because a reused timer is already connected.
            timer.Destroyed += UiTargetOnOnDestroyed;
        }
        timer.Target = slot.Get<Building>();
        timer.SetSlotId(slotId);
        // A timer that is still closing is found in the dictionary too, and opening it cancels its
        // destruction.
        timer.Open(instant);
    }

    /// <summary>
    /// The entry stays until the timer has closed. Removing it here would let ShowProgress put a
    /// second timer over the same slot.
    /// </summary>
    public void HideProgress(SceneObject slot, bool instant) => m_visibleProgressElements.GetValueOrDefault(slot)?.Remove(instant);

    public void ShowLevel(SceneObject slot, bool locked)
    {
        if (!m_visibleLockSymbols.TryGetValue(slot, out var symbol)) symbol = m_visibleLockSymbols[slot] = UiBehaviour.CloneScenode(m_lockSymbolTemplate);
        symbol.Set(slot.Get<Building>()!, locked);
        symbol.SceneObject.SetActive(m_showsLocks);
    }

    public void HideLevel(SceneObject slot)
    {
        if (m_visibleLockSymbols.Remove(slot, out var symbol)) Life.Destroy(symbol.SceneObject);
    }

    /// <summary>Also applies to lock symbols that are created later.</summary>
    public void ShowLocks(bool show)
    {
        m_showsLocks = show;
        foreach (var symbol in m_visibleLockSymbols.Values) symbol.SceneObject.SetActive(show);
    }

    public void HideHelpRequests()
    {
        UiOverlay3DHelpRequests.PlayHelpAllSound();
        m_helpRequests.Remove(instant: false, closeDelay: 0);
    }

    public void DestroyAll()
    {
        foreach (var symbol in m_visibleLockSymbols.Values) Life.Destroy(symbol.SceneObject);
        foreach (var timer in m_visibleProgressElements.Values) Life.Destroy(timer.SceneObject);
        // Destroyed is raised only when a timer finishes closing, so the entries must be cleared
        // here.
        m_visibleLockSymbols.Clear();
        m_visibleProgressElements.Clear();
    }

    /// <summary>
    /// The target is a component of the slot, so its transform leads back to the dictionary key.
    /// </summary>
    void UiTargetOnOnDestroyed(Transform target) => m_visibleProgressElements.Remove(target.SceneObject);
}
