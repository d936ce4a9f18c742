using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Hud;

/// <summary>The close or back button of the top bar. It slides in when a screen sets a callback, and out when that is taken away.</summary>
sealed class TopBarButton(UiTopBar bar)
{
    readonly UiTweenRunner m_buttonTweenRunner = new();
    UiButton.CbClick? m_userClickCallback;

    /// <summary>False also while the button slides out.</summary>
    public bool IsThere => bar.m_button.SceneObject.ActiveInHierarchy && !(m_buttonTweenRunner.Running && m_userClickCallback == null);

    /// <summary>Returns null if no screen has set a callback.</summary>
    public bool? Click(UiButton button) => m_userClickCallback?.Invoke(button);

    public void Enable(UiTopBar.ButtonMode mode, UiButton.CbClick? clickCallback)
    {
        var shown = bar.m_button.SceneObject;
        m_userClickCallback = clickCallback;
        if (clickCallback == null)
        {
            if (!shown.ActiveSelf) return;
            m_buttonTweenRunner.CompletionCallback = _ => shown.SetActive(false);
            m_buttonTweenRunner.StartTween(bar.m_buttonTween, reversed: true, reset: false);
            return;
        }
        bar.m_buttonImage.Sprite = mode == UiTopBar.ButtonMode.Back ? bar.m_backImage : bar.m_closeImage;
        if (shown.ActiveSelf && !m_buttonTweenRunner.Running) return;
        shown.SetActive(true);
        m_buttonTweenRunner.CompletionCallback = null;
        m_buttonTweenRunner.StartTween(bar.m_buttonTween, reversed: false, reset: false);
    }

    public void Disable(UiButton.CbClick? clickCallback)
    {
        if (m_userClickCallback != null && (clickCallback == null || clickCallback == m_userClickCallback)) Enable(UiTopBar.ButtonMode.Close, null);
    }
}
