using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Tooltips;

/// <summary>A button that explains something.</summary>
public sealed class UiTooltipButton : UiView
{
    [Authored] public UiButton m_btn;
    [Authored] public string m_tooltipKey = "";
    /// <summary>Shown in the tooltip; it ends with this button, wherever it is then.</summary>
    [Authored] public SceneObject? m_content;

    public void SetKey(string tooltipKey) => m_tooltipKey = tooltipKey;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        TooltipTrigger.AddTo(m_btn, () => ToolTip?.Open(m_tooltipKey, null, m_content));
    }

    protected override void OnDestroyed()
    {
        Life.Destroy(m_content);
        base.OnDestroyed();
    }
}
