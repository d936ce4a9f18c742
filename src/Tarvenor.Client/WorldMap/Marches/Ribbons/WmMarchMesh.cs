using Tarvenor.CityScene.Environment;
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using static Tarvenor.WorldMap.Marches.Ribbons.WmMarchCreator;

namespace Tarvenor.WorldMap.Marches.Ribbons;

/// Builds the meshes of ribbons, and knows how wide each kind of march is drawn and in which colours.
public sealed partial class WmMarchMesh : Component
{
    /// The kinds of march whose ribbons differ in more than their colours.
    public enum MarchType { Regular, PendingRallyAttack, RallyAttack }

    /// <param name="m_speed">A factor for the arrows' speed.</param>
    /// <param name="m_scale">A factor for their number.</param>
    public readonly record struct ColorSetup(Color m_top, Color m_footsteps, Color m_border, float m_speed = 1, float m_scale = 1);

    static readonly int s_propertyIdColorTop = Shader.Id("_Color"), s_propertyIdColorFootsteps = Shader.Id("_Color2"), s_propertyIdColorBorder = Shader.Id("_Color3");
    static readonly int s_propertyIdSpeed = Shader.Id("_Speed"), s_propertyIdScale = Shader.Id("_UVScale");

    /// In tiles.
    [Authored] public float m_renderWidthRegularMarch = 0.26f, m_renderWidthPlayerMarch = 0.3f, m_renderWidthRallyAttackMarch = 0.4f,
        m_renderWidthPendingRallyAttackMarch = 0.4f;
    /// The width of the ground that a ribbon must clear. It is wider than the ribbon, because the ground's shader moves the cliffs a little.
    [Authored] public float m_logicalWidthRegularMarch = 0.5f, m_logicalWidthPlayerMarch = 0.5f, m_logicalWidthRallyAttackMarch = 0.6f,
        m_logicalWidthPendingRallyAttackMarch = 0.6f;
    /// By <see cref="MarchColorScheme"/>.
    [Authored] public ColorSetup[] m_colorSetups =
        [SetupOf(MarchColorScheme.Own), SetupOf(MarchColorScheme.Allied), SetupOf(MarchColorScheme.Aggressive), SetupOf(MarchColorScheme.Neutral)];

    readonly Material?[,] m_marchMaterials = new Material?[Enum.GetValues<MarchType>().Length, (int)MarchColorScheme.Count];

    /// Marches of strangers without harm in mind show only the two ends of their way.
    public static bool IsFullyVisibleMarch(MarchColorScheme scheme) => scheme != MarchColorScheme.Neutral;

    public Material GetMarchMaterials(MarchColorScheme scheme, MarchType type) => m_marchMaterials[(int)type, (int)scheme] ??= CreateMaterial(scheme, type);

    public float GetRenderWidth(MarchType type, bool isOwn) => type switch
    {
        MarchType.PendingRallyAttack => m_renderWidthPendingRallyAttackMarch,
        MarchType.RallyAttack => m_renderWidthRallyAttackMarch,
        _ => isOwn ? m_renderWidthPlayerMarch : m_renderWidthRegularMarch,
    };

    public float GetLogicalWidth(MarchType type, bool isOwn) => type switch
    {
        MarchType.PendingRallyAttack => m_logicalWidthPendingRallyAttackMarch,
        MarchType.RallyAttack => m_logicalWidthRallyAttackMarch,
        _ => isOwn ? m_logicalWidthPlayerMarch : m_logicalWidthRegularMarch,
    };

    /// Returns null if there is nothing to show of this part of the way. The ribbon runs towards +z and begins at the origin.
    /// <param name="startsHere">The march sets out here, so its ribbon fades in.</param>
    /// <param name="endsHere">The march arrives here, so its ribbon fades out.</param>
    public WmPooledGameObject? CreateMesh(IPoolMgr poolMgr, List<MarchElement> elements, MarchColorScheme scheme, bool startsHere, bool endsHere, float width)
    {
        if (IsFullyVisibleMarch(scheme)) CreateMeshTowardsZ(elements, width / 2, startsHere, endsHere);
        else CreateUnknownMarchMesh(elements, width / 2, startsHere, endsHere);
        if (m_vertices.Count == 0) return null;
        RecalculateUvs();

        var pooled = poolMgr.GetMarchScenode();
        Upload(GetSharedMesh(pooled));
        pooled.meshRenderer.CastShadows = false;
        pooled.meshRenderer.Enabled = true;
        return pooled;
    }

    /// Each pooled object has a mesh of its own, which its ribbons fill one after the other.
    static Mesh GetSharedMesh(WmPooledGameObject pooled)
    {
        if (pooled.meshFilter.SharedMesh is { } mesh) return mesh;
        pooled.gameObj.Add<WmOwnMesh>();
        return pooled.meshFilter.SharedMesh = new() { Name = "Ribbon", Dynamic = true };
    }

    Material CreateMaterial(MarchColorScheme scheme, MarchType type) => WorldMaterials.Ribbon($"{type}{scheme}", material =>
    {
        var setup = m_colorSetups[(int)scheme];
        material.Set(s_propertyIdColorTop, setup.m_top);
        material.Set(s_propertyIdColorFootsteps, setup.m_footsteps);
        material.Set(s_propertyIdColorBorder, setup.m_border);
        material.Set(s_propertyIdScale, setup.m_scale * material.GetFloat(s_propertyIdScale));
        // The arrows of an army that still waits stand.
        material.Set(s_propertyIdSpeed, type == MarchType.PendingRallyAttack ? 0 : setup.m_speed * material.GetFloat(s_propertyIdSpeed));
    });

    static ColorSetup SetupOf(MarchColorScheme scheme)
    {
        var top = Theme.OnMap(WmRelations.Of(scheme));
        return new(top, Color.White, (top * 0.42f) with { A = 1 });
    }
}
