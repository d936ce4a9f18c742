namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A round marker above an object in the scene: a sign, a progress ring around it, and a label below.</summary>
public sealed class MarkerPart : Component, IControlLook
{
    const float Sunken = 0.92f;

    [field: Authored] public Plate Face { get; set; }
    [field: Authored] public Image Ring { get; set; }
    [field: Authored] public Image Sign { get; set; }
    [field: Authored] public PillPart Label { get; set; }

    /// <summary>The filled fraction of the ring, 0 to 1.</summary>
    public float Progress { get => Ring.FillAmount; set => Ring.FillAmount = value; }

    public void Show(Sign sign, Color color, string label)
    {
        Sign.Sprite = Art.Of(sign);
        Sign.Color = Ring.Color = color;
        Label.Show(label, color);
    }

    public void Show(ControlState state, bool instant)
    {
        Face.Look = state == ControlState.Highlighted ? Looks.MarkerHover : Looks.Marker;
        Face.Transform.LocalScale = new(state == ControlState.Pressed ? Sunken : 1);
    }
}
