namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Changes an image's sprite with the state.</summary>
public sealed class UiSpriteSelector : Component
{
    /// <summary>States without a sprite use the default. If both states are set, "selected" wins over "disabled".</summary>
    public record struct Sprites(Sprite? Default, Sprite? Selected = null, Sprite? Disabled = null);

    [Authored] public Sprites m_sprites;
    [Authored] public Image? m_target;
    [Authored] public UiStyleType m_type;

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

    public Sprite? GetSpriteByType(UiStyleType type) =>
        ((type & UiStyleType.Selected) != 0 ? m_sprites.Selected : null)
            ?? ((type & UiStyleType.Disabled) != 0 ? m_sprites.Disabled : null) ?? m_sprites.Default;

    public void UpdateStyle() => m_target.OrNone()?.Sprite = GetSpriteByType(m_type);
}
