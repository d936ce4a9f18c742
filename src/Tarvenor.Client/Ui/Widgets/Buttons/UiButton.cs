using Tarvenor.Frame.Orders;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>The standard button. It calls its click callback and plays a sound for the result. A disabled button still plays the refusal sound.</summary>
public class UiButton : UiView, IClickMeaning
{
    /// <summary>Returns true if the click was accepted, false if it was refused.</summary>
    public delegate bool CbClick(UiButton button);

    const double COOLDOWN_DURATION = 0.5;

    [Authored] public GameSound m_clickPositive = GameSound.Click, m_clickNegative = GameSound.Refused;
    /// <summary>For buttons that send a request: ignores clicks within half a second of the last one, and while a response is awaited.</summary>
    [Authored] public bool m_isSubmitButton;
    /// <summary>The control; looked up on the same object if null.</summary>
    [Authored] public Button? m_button;

    /// <summary>Optional style selectors that show the enabled state on a button that does not use the kit's look.</summary>
    [Authored] public UiStyleSelector? m_imageStyleSelector, m_textStyleSelector;
    [Authored] public UiStyleSwitcher? m_uiStyleSwitcher;
    bool m_enabled = true, m_interactable = true;
    double m_lastClickTime = double.NegativeInfinity;
    CbClick? m_clickCallback, m_cooldownRunningCallback;
    UiOrderIndicator? m_order;

    public Button? Button => m_button;
    /// <summary>True if the player's last order was another one in the same place, so that this click may still have been meant for that.</summary>
    public bool HasTakenAPlace { get; private set; }
    public bool HasClickCallback => m_clickCallback != null;

    int IClickMeaning.ClickMeaning => HashCode.Combine(m_enabled, m_clickCallback?.Method);
    /// <summary>The order's key tells apart the equal buttons of a row that is reused for another item or mission.</summary>
    int IClickMeaning.ClickSubject => m_order?.Key?.GetHashCode() ?? 0;

    public void SetClickCallback(CbClick? callback) => m_clickCallback = callback;
    public void SetCooldownRunningCallback(CbClick? callback) => m_cooldownRunningCallback = callback;
    public bool ClickCallbackEquals(CbClick? callback) => m_clickCallback == callback;

    /// <summary>The button looks busy and ignores clicks while an order with this key is pending.
    /// Null ends that, for a button that now does something else.</summary>
    public void SetOrder(OrderKey? key)
    {
        if (key != null) m_order ??= Get<UiOrderIndicator>() ?? SceneObject.Add<UiOrderIndicator>();
        m_order?.Key = key;
    }

    public void SetEnabled(bool enabled)
    {
        if (enabled == m_enabled) return;
        m_enabled = enabled;
        UpdateLook();
    }

    /// <summary>A button that is not interactable ignores clicks entirely.</summary>
    public void SetInteractable(bool interactable)
    {
        m_interactable = interactable;
        UpdateLook();
    }

    /// <summary>Simulates a click. Returns false if the button cannot be clicked now.</summary>
    public bool PerformClick()
    {
        if (!IsActiveAndEnabled || !m_enabled) return false;
        HandleClick();
        return true;
    }

    public void PlayPositiveSound() => GameSounds.Play(m_clickPositive);
    public void PlayNegativeSound() => GameSounds.Play(m_clickNegative);

    protected virtual bool OnClick()
    {
        if (!m_isSubmitButton) return CallClickCallback();
        bool waits = UiManagerExists && UiManager.WaitingForServiceResponse;
        if (waits || Time.Now < m_lastClickTime + COOLDOWN_DURATION) return OnClickCooldownRunning();
        m_lastClickTime = Time.Now;
        return CallClickCallback();
    }

    protected bool OnClickCooldownRunning() => m_cooldownRunningCallback?.Invoke(this) ?? false;
    protected bool CallClickCallback() => m_clickCallback?.Invoke(this) ?? false;

    protected override void OnWake()
    {
        base.OnWake();
        m_button ??= Get<Button>();
        if (m_button == null) return;
        m_button.Clicked += HandleClick;
        UpdateLook();
    }

    void HandleClick()
    {
        if (!IsActiveAndEnabled || m_order is { IsPending: true }) return;          // the first while its window closes
        HasTakenAPlace = OrderPlaces.Note(SceneObject, m_clickCallback?.Method, m_order?.Key);
        if (m_enabled && OnClick()) PlayPositiveSound();
        else PlayNegativeSound();
    }

    void UpdateLook()
    {
        var style = m_enabled ? UiStyleType.None : UiStyleType.Disabled;
        m_imageStyleSelector?.SetType(style);
        m_textStyleSelector?.SetType(style);
        m_uiStyleSwitcher?.SetStyleAndResetOthers(style);
        if (m_button == null) return;
        m_button.Interactable = m_interactable;
        if (m_button.Get<ButtonPart>() is { } part) part.Closed = !m_enabled;
    }
}
