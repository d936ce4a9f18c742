/*
 * Shows a level by giving the flag's mesh a material that all flags of the same side, kind and
 * level share. SetLevel stores the values, and EnableMaterial takes the material from a static
 * table or has it made. OnFrame writes the bend from FlagWind into it.
 */
namespace Tarvenor.CityScene.Buildings;

/// <summary>Shows a level on a flag. All flags bend together when the camera swings around the city.</summary>
public sealed class FlagNumber : Component
{
    const int SIDE_WAR = 0, SIDE_WEALTH = 1, SIDE_PROTECTION = 2, SIDE_PALACE = 3;
    const int SIDE_COUNT = 4, LEVELS = 25, CELLS_PER_ROW = 5;
    const float BEND_SCALE_MANDATORY = 3, BEND_SCALE_NOT_MANDATORY = 1.5f;

    static readonly int s_numberTexture = Shader.Id("_NumberTex"), s_bend = Shader.Id("_Bend");
    /// <summary>Materials by side, kind of flag and level, created on first use.</summary>
    static readonly Material?[,,] s_materials = new Material?[SIDE_COUNT, 2, LEVELS];

    MeshRenderer m_meshRenderer = null!;
    int m_level = 1, m_templeSide;

    [Authored] public Vector2 m_textureScale = new(1f / CELLS_PER_ROW);
    [Authored] public Material m_materialWar, m_materialWealth, m_materialProtection, m_materialPalace;
    [Authored] public bool m_isMandatory;

    static FlagNumber() => Statics.OnReset(() => Array.Clear(s_materials));

    public static int GetSide(UiBuildingType temple) => temple switch
    {
        UiBuildingType.Palace => SIDE_PALACE,
        UiBuildingType.TempleOfProtection => SIDE_PROTECTION,
        UiBuildingType.TempleOfWealth => SIDE_WEALTH,
        _ => SIDE_WAR,
    };

    public void SetLevel(int level, UiBuildingType temple)
    {
        int side = GetSide(temple);
        // Levels above 25 show 25, which also keeps the table index in range.
        level = Math.Min(level, LEVELS);
        if (level == m_level && side == m_templeSide) return;
        (m_level, m_templeSide) = (level, side);
        EnableMaterial();
    }

    protected override void OnWake() => m_meshRenderer = Get<MeshRenderer>()!;
    protected override void OnEnabled() => EnableMaterial();

    /// <summary>
    /// Flags that share a material are of the same kind, so they write the same bend.
    /// </summary>
    protected override void OnFrame() =>
        m_meshRenderer.SharedMaterial?.Set(s_bend, (m_isMandatory ? BEND_SCALE_MANDATORY : BEND_SCALE_NOT_MANDATORY) * FlagWind.Current);

    void EnableMaterial()
    {
        // An inactive flag only keeps its values; OnEnabled applies them later.
        if (!IsActiveAndEnabled) return;
        m_meshRenderer.Enabled = m_level > 0;
        if (m_level < 1) return;
        // The reference points into the table, so a newly made material is stored there for the
        // next flag.
        ref var material = ref s_materials[m_templeSide, m_isMandatory ? 1 : 0, m_level - 1];
        m_meshRenderer.SharedMaterial = material ??= MakeMaterial();
    }

    /// <summary>The texture contains the numbers 1 to 25, row by row from the top left.</summary>
    Material MakeMaterial()
    {
        var source = m_templeSide switch
        {
            SIDE_WEALTH => m_materialWealth,
            SIDE_PROTECTION => m_materialProtection,
            SIDE_PALACE => m_materialPalace,
            _ => m_materialWar,
        };
        var material = new Material(source);
        int column = (m_level - 1) % CELLS_PER_ROW, row = (m_level - 1) / CELLS_PER_ROW;
        material.SetTextureScale(s_numberTexture, m_textureScale);
        // Offsets count from the bottom, so the row is flipped. Level 7 is in column 1, row 1, and
        // at a scale of 0.2 its offset is (0.2, 0.6).
        material.SetTextureOffset(s_numberTexture, m_textureScale * new Vector2(column, CELLS_PER_ROW - 1 - row));
        return material;
    }
}
