using Tarvenor.CityScene.Environment;
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using static Tarvenor.WorldMap.Marches.Ribbons.WmMarchCreator;

namespace Tarvenor.WorldMap.Marches.Ribbons;

/// <summary>Builds the meshes of ribbons, and knows how wide each kind of march is drawn and in which colours.</summary>
public sealed partial class WmMarchMesh : Component
{
    /// <summary>The kinds of march whose ribbons differ in more than their colours.</summary>
    public enum MarchType { Regular, PendingRallyAttack, RallyAttack }

    /// <summary>How much wider than the ribbon the ground is that it must clear, in tiles: the ground's shader moves the cliffs a little.</summary>
    const float CLEARANCE = 0.2f;

    static readonly int s_propertyIdColorTop = Shader.Id("_Color"), s_propertyIdColorBorder = Shader.Id("_Color3"), s_propertyIdSpeed = Shader.Id("_Speed");

    /// <summary>In tiles.</summary>
    [Authored] public float m_renderWidthRegularMarch = 0.26f, m_renderWidthPlayerMarch = 0.3f, m_renderWidthRallyAttackMarch = 0.4f,
        m_renderWidthPendingRallyAttackMarch = 0.4f;

    readonly Material?[,] m_marchMaterials = new Material?[Enum.GetValues<MarchType>().Length, (int)MarchColorScheme.Count];

    /// <summary>Marches of strangers without harm in mind show only the two ends of their way.</summary>
    public static bool IsFullyVisibleMarch(MarchColorScheme scheme) => scheme != MarchColorScheme.Neutral;

    public Material GetMarchMaterials(MarchColorScheme scheme, MarchType type) => m_marchMaterials[(int)type, (int)scheme] ??= CreateMaterial(scheme, type);

    public float GetRenderWidth(MarchType type, bool isOwn) => type switch
    {
        MarchType.PendingRallyAttack => m_renderWidthPendingRallyAttackMarch,
        MarchType.RallyAttack => m_renderWidthRallyAttackMarch,
        _ => isOwn ? m_renderWidthPlayerMarch : m_renderWidthRegularMarch,
    };

    public float GetLogicalWidth(MarchType type, bool isOwn) => GetRenderWidth(type, isOwn) + CLEARANCE;

    /// <summary>Returns null if there is nothing to show of this part of the way. The ribbon runs towards +z and begins at the origin.</summary>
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

    /// <summary>Each pooled object has a mesh of its own, which its ribbons fill one after the other.</summary>
    static Mesh GetSharedMesh(WmPooledGameObject pooled)
    {
        if (pooled.meshFilter.SharedMesh is { } mesh) return mesh;
        pooled.gameObj.Add<WmOwnMesh>();
        return pooled.meshFilter.SharedMesh = new() { Name = "Ribbon", Dynamic = true };
    }

    static Material CreateMaterial(MarchColorScheme scheme, MarchType type) => WorldMaterials.Ribbon($"{type}{scheme}", material =>
    {
        var color = Theme.OnMap(WmRelations.Of(scheme));
        material.Set(s_propertyIdColorTop, color);
        material.Set(s_propertyIdColorBorder, color * 0.42f);
        if (type == MarchType.PendingRallyAttack) material.Set(s_propertyIdSpeed, 0);       // the army stands, and so do the arrows
    });
}
