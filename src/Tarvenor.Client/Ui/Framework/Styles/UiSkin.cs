using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Holds the style of its object. The style is applied at the end of the frame, once, however often it has changed.</summary>
public sealed class UiSkin : UiBehaviour
{
    static readonly Queue<UiSkin> s_dirtySkins = [];

    [Authored] public UiStyle? m_style;

    bool m_dirty = true, m_queued;

    static UiSkin() => Statics.OnReset(s_dirtySkins.Clear);

    /// <summary>Called by the UI manager after all refreshes. Skins that have been disabled meanwhile apply their style when they are enabled.</summary>
    public static void ProcessDirtySkins()
    {
        for (int left = s_dirtySkins.Count; left > 0; left--)
        {
            var skin = s_dirtySkins.Dequeue();
            skin.m_queued = false;
            if (skin.Exists()) skin.ApplyStyle();
        }
    }

    /// <summary>With null, the object keeps its current look.</summary>
    public void SetStyle(UiStyle? style)
    {
        if (style == m_style) return;
        m_style = style;
        if (style != null) SetDirty();
    }

    /// <summary>Without a UI manager, which would apply the style later, it is applied immediately.</summary>
    public void SetDirty()
    {
        m_dirty = true;
        if (m_queued || m_style == null || !IsActiveAndEnabled) return;
        m_queued = UiManager.InstanceExists;
        if (m_queued) s_dirtySkins.Enqueue(this);
        else ApplyStyle();
    }

    /// <summary>Returns false if there is no style or the skin is disabled.</summary>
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
