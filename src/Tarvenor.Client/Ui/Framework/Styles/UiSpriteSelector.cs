/*
 * Picks a sprite from the state flags and writes it to the target image. That happens when the
 * type or the default sprite changes; until then the image keeps the sprite it has.
 */
namespace Tarvenor.Ui.Framework.Styles;

/// Exchanges a picture with the state of a thing. A state without a picture shows the default.
public sealed class UiSpriteSelector : Component
{
    public record struct Sprites(Sprite? Default, Sprite? Selected = null, Sprite? Disabled = null);

    [Authored] public Sprites m_sprites;
    [Authored] public Image m_target;
    UiStyleType m_type;

    public void SetType(UiStyleType type)
    {
        if (type == m_type) return;
        m_type = type;
        UpdateStyle();
    }

    public void SetDefaultSprite(Sprite? sprite)
    {
        if (sprite == m_sprites.Default) return;
        m_sprites.Default = sprite;
        UpdateStyle();
    }

    /// <summary>
    /// Selected goes before Disabled: with both flags set but no selected picture, the disabled one
    /// is shown.
    /// </summary>
    public Sprite? GetSpriteByType(UiStyleType type) =>
        (type.HasFlag(UiStyleType.Selected) ? m_sprites.Selected : null) ?? (type.HasFlag(UiStyleType.Disabled) ? m_sprites.Disabled : null) ?? m_sprites.Default;

    void UpdateStyle() => m_target.Sprite = GetSpriteByType(m_type);
}
