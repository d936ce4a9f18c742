using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Lets a list glide in when it opens, to show that it can be scrolled.</summary>
public sealed class UiScrollRect : UiBehaviour
{
    [Authored] public bool m_dirtyOnEnable = true;
    /// <summary>Units per second.</summary>
    [Authored] public Vector2 m_velocity = new(-1100);
    /// <summary>The normalized position at which the glide begins.</summary>
    [Authored] public Vector2 m_scrollOffset = new(0.9f);

    bool m_dirty = true;

    public void Move()
    {
        if (Get<ScrollView>() is not { } view) return;
        var pace = view.Velocity;
        if (view.Vertical)
        {
            view.VerticalPosition = m_scrollOffset.Y;
            pace.Y = m_velocity.Y;
        }
        if (view.Horizontal)
        {
            view.HorizontalPosition = m_scrollOffset.X;
            pace.X = m_velocity.X;
        }
        view.Velocity = pace;
    }

    protected override void OnEnabled() => m_dirty |= m_dirtyOnEnable;

    protected override void OnFrame()
    {
        if (!m_dirty) return;
        m_dirty = false;
        Move();
    }
}
