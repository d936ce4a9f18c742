using Tarvenor.Core.Behaviours;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The pin of a march whose figures are not shown: a disc in the colour of its owner, with a sign of what the march is out for.</summary>
public sealed class WmMarchSign : WmMarker
{
    [Authored] public Graphic m_roundFront;
    [Authored] public Image m_icon;
    [Authored] public SimpleOpenCloseAnimation m_animation;

    internal override bool GivesWay => false;

    /// <summary>False while the place is out of view.</summary>
    public bool IsShown
    {
        get => m_content.SceneObject.ActiveSelf;
        set => m_content.SceneObject.SetActive(value);
    }

    public void SetStyle(Color color, Sign sign)
    {
        m_roundFront.Color = color;
        m_icon.Sprite = Art.Of(sign);
    }

    public void Follow(Vector3 position) => Position = position;

    public override bool Contains(Vector2 screenPoint) => IsShown && base.Contains(screenPoint);
}
