namespace Tarvenor.Ui.Framework.Views;

/// A view of server data. It names the changes that concern it, and is refreshed once per frame when one of them happened.
public abstract class UiServerDrivenView : UiView
{
    const UiLogicEventType AT_ONCE = UiLogicEventType.WasDirty | UiLogicEventType.InitialUpdate;

    UiLogicEventType m_eventType;
    bool m_listenersAdded, m_addedToManager;

    /// Heirs set it with `UpdateEventType`.
    public UiLogicEventType EventType { get => m_eventType; set => m_eventType = value; }

    /// Waits for a refresh that it asked for.
    public bool Dirty { get; set; }

    /// Heirs show the present state, and end with the base.
    public virtual void UpdateContent(UiLogicEventType updateType) => Dirty = false;

    /// After every completed login. Must not switch views on or off.
    public virtual void OnLogin() { }

    /// While the view is on.
    protected virtual void AddListeners() { }
    protected virtual void RemoveListeners() { }

    public void Enable() => Enabled = true;
    public virtual void Disable() => Enabled = false;
    public void ResetDirty() => Dirty = false;

    public void UpdateEventType(UiLogicEventType mask)
    {
        if (mask == m_eventType) return;
        RemoveFromManager();
        m_eventType = mask;
        AddToManager();
    }

    /// Asks for a refresh: with the others of this frame, or at once.
    public virtual void NotifyDirty(bool delayedUpdate = true)
    {
        if (!IsActiveAndEnabled || !PostConstructCompleted) return;
        if (delayedUpdate && UiManagerExists && UiManager.NotifyServerDrivenViewDirty(this))
        {
            Dirty = true;
            AddToManager();
        }
        else
        {
            UpdateContent(AT_ONCE);
            Dirty = false;
        }
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        if (IsActiveAndEnabled) EnabledAndPostConstructed();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (PostConstructCompleted) EnabledAndPostConstructed();
    }

    protected override void OnDisabled()
    {
        if (m_listenersAdded)
        {
            RemoveListeners();
            m_listenersAdded = false;
        }
        RemoveFromManager();
        Dirty = false;
    }

    void EnabledAndPostConstructed()
    {
        if (!m_listenersAdded)
        {
            AddListeners();
            m_listenersAdded = true;
        }
        if (!Dirty) NotifyDirty();
    }

    void AddToManager()
    {
        if (m_addedToManager || !IsActiveAndEnabled || !PostConstructCompleted || !UiManagerExists) return;
        UiManager.AddServerDrivenView(this);
        m_addedToManager = true;
    }

    void RemoveFromManager()
    {
        if (!m_addedToManager || !UiManagerExists) return;
        m_addedToManager = false;
        UiManager.RemoveServerDrivenView(this);
    }
}
