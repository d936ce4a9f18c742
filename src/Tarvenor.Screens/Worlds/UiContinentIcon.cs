/*
 * Draws a globe whose angle, texture offset and texture size are derived from a hash of a text.
 * The setters share one material for each icon, created on first use, so m_image must be assigned
 * before any of them is called.
 */
using Key = poSerializer.Key;

namespace Tarvenor.Ui.Screens.Worlds;

/// <summary>Shows a small globe for a world. The same text always results in the same globe.</summary>
public sealed class UiContinentIcon : Component
{
    const string USE_FIXED_POSITION = "USE_FIXED_POSITION";
    const int MAX_DEGREES = 360, MODULO_TEX_OFFSET_X = 57, MODULO_TEX_OFFSET_Y = 78, MODULO_TEX_SIZE = 47;
    const float UV_SPREAD = 0.7f, MINIMUM_UV = 0.8f;

    static readonly int s_rotation = Shader.Id("_FixedAngle"), s_land = Shader.Id("_SecondaryTex");

    [Authored] public RawImage m_image;

    /// <summary>Created for each icon.</summary>
    Material? m_material;

    Material Material => m_material ??= m_image.Material = new(Shader.Find("Ui/World"));

    public void SetFixedValuesByStringHash(string text)
    {
        // The cast comes before Math.Abs, which would throw for int.MinValue as an int. A hash of
        // 1000 gives 280 degrees, size 13/47 * 0.7 + 0.8 = 0.99 and offsets 31/57 and 64/78.
        long hash = Math.Abs((long)Key.Hash(text));
        SetFixedAngle(hash % MAX_DEGREES);
        float size = hash % MODULO_TEX_SIZE / (float)MODULO_TEX_SIZE * UV_SPREAD + MINIMUM_UV;
        SetImageTransform(hash % MODULO_TEX_OFFSET_X / (float)MODULO_TEX_OFFSET_X, hash % MODULO_TEX_OFFSET_Y / (float)MODULO_TEX_OFFSET_Y, size, size);
    }

    public void SetFixedAngle(float degrees)
    {
        Material.Set(s_rotation, float.DegreesToRadians(degrees));
        Material.Keyword(USE_FIXED_POSITION, true);
    }

    public void SetImageTransform(float x, float y, float width, float height)
    {
        Material.SetTextureOffset(s_land, new(x, y));
        Material.SetTextureScale(s_land, new(width, height));
    }

    /// <summary>Rotates the globe.</summary>
    public void SetRandomRotating() => Material.Keyword(USE_FIXED_POSITION, false);

    protected override void OnDestroyed()
    {
        // Uses the field because the property would create a material only to destroy it.
        Life.Destroy(m_material);
        base.OnDestroyed();
    }
}
