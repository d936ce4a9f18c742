namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>A scroll view that ignores its scrollbar while the content is moving, and stays within its range if its movement is clamped.</summary>
public class UiTvScrollRect : ScrollView
{
    const float AT_REST = 0.1f;

    protected override void SetNormalizedPosition(float value, Axis axis)
    {
        float pace = axis == Axis.Vertical ? Velocity.Y : Velocity.X;
        if (MathF.Abs(pace) <= AT_REST) base.SetNormalizedPosition(value, axis);
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (Movement != ScrollMovement.Clamped) return;
        if (Vertical && VerticalPosition is < 0 or > 1) base.SetNormalizedPosition(Maths.Clamp01(VerticalPosition), Axis.Vertical);
        if (Horizontal && HorizontalPosition is < 0 or > 1) base.SetNormalizedPosition(Maths.Clamp01(HorizontalPosition), Axis.Horizontal);
    }
}
