namespace Tarvenor.Ui.Framework.Views;

/// <summary>A view of server data. It subscribes to kinds of change, and is refreshed at most once per frame when one of them happens.</summary>
public abstract class UiServerDrivenView : UiView
{
    const UiLogicEventType AT_ONCE = UiLogicEventType.WasDirty | UiLogicEventType.InitialUpdate;

    UiLogicEventType m_eventType;
    bool m_listenersAdded, m_addedToManager;

    /// <summary>The subscribed changes. Subclasses set them with `UpdateEventType`.</summary>
    public UiLogicEventType EventType { get => m_eventType; set => m_eventType = value; }

    /// <summary>True while a requested refresh is pending.</summary>
    public bool Dirty { get; set; }

    /// <summary>Subclasses show the current state here, and call the base.</summary>
    public virtual void UpdateContent(UiLogicEventType updateType) => Dirty = false;

    /// <summary>Called after every completed login. It must not enable or disable views.</summary>
    public virtual void OnLogin() { }

    /// <summary>Called each time the view is enabled, so also for what else begins anew then. `RemoveListeners` is its counterpart.</summary>
    protected virtual void AddListeners() { }
    protected virtual void RemoveListeners() { }

    /// <summary>Overrides must call the base, because what the view shows may depend on the context.</summary>
    protected override void OnContextChanged() => NotifyDirty();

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

    /// <summary>Requests a refresh: at the end of this frame, or immediately if `delayedUpdate` is false.</summary>
    public virtual void NotifyDirty(bool delayedUpdate = true)
    {
        if (!IsActiveAndEnabled || !PostConstructCompleted) return;
        if (delayedUpdate && UiManagerExists && UiManager.NotifyServerDrivenViewDirty(this))
        {
            Dirty = true;
        }
        else
        {
            UpdateContent(AT_ONCE);
            Dirty = false;
        }
        AddToManager();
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
