namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>An image that passes a second colour to its material.</summary>
public sealed class UiImageWithTwoColorChannels : Image
{
    [Authored] public Color m_secondColor = Color.White;

    protected override void Build(VertexBuilder v)
    {
        base.Build(v);
        this.RequireChannels(VertexChannels.Uv1);
        SecondColorChannelHelper.PopulateWithSecondColor(v, m_secondColor);
    }
}
