using System.Collections;
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Shares the selected map object with the alliance, then rests for some seconds. It shows only for members of an alliance.</summary>
public sealed class UiShareButton : UiServerDrivenView
{
    /// <summary>All share buttons rest as long as the first one that was used.</summary>
    static WaitSeconds? s_waitForSeconds;

    UiButton.CbClick? m_clickhandler;
    Routine? m_reactivation;

    static UiShareButton() => Statics.OnReset(() => s_waitForSeconds = null);

    [Inject] public ShareSelectedWmEntitySignal ShareWmEntitySignal { get; set; }

    /// <summary>Stands on a child object, which is hidden without an alliance.</summary>
    [Authored] public UiButton m_button;
    [Authored] public CanvasGroup m_canvasGroup;
    [Authored] public float m_inactiveAlpha = 0.5f;
    [Authored] public float m_inactiveDuration = 5;

    /// <summary>Null restores the default, which shares the selected map object.</summary>
    public void SetClickHandler(UiButton.CbClick? handler) => m_clickhandler = handler;

    public void SetActive(bool active)
    {
        m_canvasGroup.Alpha = active ? 1 : m_inactiveAlpha;
        m_button.SetInteractable(active);
        StopCoroutine(m_reactivation);
        if (!active && IsActiveAndEnabled) m_reactivation = StartCoroutine(Reactivate());
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_button.SceneObject.SetActive(Data.AllianceDataProvider.IsPartOfAlliance());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnClick);
        UpdateEventType(UiLogicEventType.AllianceData);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetActive(true);
    }

    bool OnClick(UiButton button)
    {
        if (m_clickhandler == null) ShareWmEntitySignal.Dispatch();
        bool isShared = m_clickhandler?.Invoke(button) ?? true;
        SetActive(false);
        return isShared;
    }

    IEnumerator Reactivate()
    {
        yield return s_waitForSeconds ??= new(m_inactiveDuration);
        SetActive(true);
    }
}
