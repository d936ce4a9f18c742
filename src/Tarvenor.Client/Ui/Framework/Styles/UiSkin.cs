using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Styles;

/// Holds the style of the part beside it. However often that changes in a frame, the part is dressed once, at the end of it.
public sealed class UiSkin : UiBehaviour
{
    static readonly Queue<UiSkin> s_dirtySkins = [];

    [Authored] public UiStyle? m_style;

    bool m_dirty = true, m_queued;

    static UiSkin() => Statics.OnReset(s_dirtySkins.Clear);

    /// The UI manager calls it after all refreshes. A skin that went off meanwhile comes again when it goes on.
    public static void ProcessDirtySkins()
    {
        for (int left = s_dirtySkins.Count; left > 0; left--)
        {
            var skin = s_dirtySkins.Dequeue();
            skin.m_queued = false;
            if (skin.Exists()) skin.ApplyStyle();
        }
    }

    /// With none, the part keeps its look.
    public void SetStyle(UiStyle? style)
    {
        if (style == m_style) return;
        m_style = style;
        if (style != null) SetDirty();
    }

    /// In a scene without a UI manager nobody would come later, so there the style is shown at once.
    public void SetDirty()
    {
        m_dirty = true;
        if (m_queued || m_style == null || !IsActiveAndEnabled) return;
        m_queued = UiManager.InstanceExists;
        if (m_queued) s_dirtySkins.Enqueue(this);
        else ApplyStyle();
    }

    /// False without a style, and while the skin is off.
    public bool ApplyStyle()
    {
        if (m_style?.ApplyToSkin(this) != true) return false;
        m_dirty = false;
        return true;
    }

    protected override void OnEnabled()
    {
        if (m_dirty) SetDirty();
    }
}
