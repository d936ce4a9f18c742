/*
 * Turns the info from `SetData` into what the model looks like, anew in each frame. `OnFrame`
 * derives the state and the owner's relation, repaints when the relation differs, switches meshes
 * when the state differs, and then writes the shader values. Before `SetData` has supplied an
 * info, both `OnFrame` and `OnStateChanged` do nothing. A finished building on the map skips the
 * shader step as long as it has not needed a material of its own.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using static Tarvenor.WorldMap.Entities.WmAllianceBuildingState;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Makes the model of an alliance building show its state: scaffold, progress, owner and fires.</summary>
public sealed class WmAllianceBuilding : View
{
    static readonly int s_buildValue = Shader.Id("_BuildValue"), s_height = Shader.Id("_Height");

    /// <summary>
    /// At most one of these keywords is on at a time, because each belongs to a different state.
    /// Those ending in "Ongoing" go with states in which work proceeds: `Repairing` turns on
    /// "RepairingOngoing", while `RepairingPaused` turns on "Repairing".
    /// </summary>
    static readonly (string Keyword, WmAllianceBuildingState State)[] s_keywords =
    [
        ("ConstructionOngoing", Constructing), ("Construction", ConstructionPaused), ("DestructionOngoing", Destructing),
        ("Destruction", Invaded), ("RepairingOngoing", Repairing), ("Repairing", RepairingPaused),
    ];

    [Authored] public MeshRenderer m_buildingRenderer;
    [Authored] public SceneObject? m_scaffoldMesh;
    [Authored] public SceneObject[] m_whenBuiltMeshes = [];
    /// <summary>While a building is in progress, its build value is the progress times the factor, plus the minimum.</summary>
    [Authored] public float m_visuallyBuiltMinimum = 0.05f, m_visuallyBuiltProcessFactor = 0.6f;
    [Authored] public WmAllianceBuildingFire[] m_fires = [];

    AllianceBuildingStateInfo? m_data;
    /// <summary>
    /// Null until the first frame with data, so that this frame counts as a change whatever the
    /// state is.
    /// </summary>
    WmAllianceBuildingState? m_lastState;
    Material? m_materialInstance;
    bool m_calculateLight;
    Relation m_paintedFor;

    [Inject] public IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    /// <param name="calculateLight">Set on the map, where finished buildings keep the material that they all share.</param>
    public void SetData(AllianceBuildingStateInfo info, bool calculateLight)
    {
        m_data = info;
        m_calculateLight = calculateLight;
    }

    /// <summary>
    /// `WmAllianceBuildingObject` calls this right after `SetData`, so the meshes fit the new data
    /// without waiting for a frame. The fires go out here in every state; `OnFrame` lights them
    /// again after this call if the building is being destroyed.
    /// </summary>
    public void OnStateChanged()
    {
        if (m_data == null) return;
        m_scaffoldMesh?.SetActive(WmAllianceBuildingStateCalculator.GetState(m_data) == Constructing);
        foreach (var mesh in m_whenBuiltMeshes) mesh.SetActive(WmAllianceBuildingStateCalculator.IsBuilt(m_data));
        foreach (var fire in m_fires) fire.Clear();
    }

    protected override void OnFrame()
    {
        if (m_data == null) return;
        var state = WmAllianceBuildingStateCalculator.GetState(m_data);
        // The forbidden case is tested first, so a building that is being placed turns hostile in
        // colour where it may not stand, and has the ally colour elsewhere.
        var owner = m_data.IsForbidden ? Relation.Hostile
            : m_data.IsBuildMode ? Relation.Ally
            : WmRelations.OfAlliance(m_data.AllianceId, PlayerDataProvider.GetAllianceId());
        if (owner != m_paintedFor) Paint(owner);
        if (state != m_lastState) OnStateChanged();
        m_lastState = state;
        // Once a material instance exists this no longer returns, so a building that has just been
        // finished still gets its final build value and loses its construction keywords.
        if (state == Active && m_materialInstance == null && m_calculateLight) return;

        // Taken straight from the provider, since `GetProgressPercentage` without a type gives 0
        // for paused states, where the model must still show how far the work got.
        float progress = Maths.Clamp01(AllianceBuildingsDataProvider.GetConstructionPointsProgress(m_data));
        UpdateMaterialParameters(state, progress, owner);
        if (state != Destructing) return;
        // Damage is the reverse of progress: with 0.7 of the points left, each fire is set to 0.3.
        foreach (var fire in m_fires) fire.Set(1 - progress);
    }

    void Paint(Relation owner)
    {
        m_paintedFor = owner;
        m_buildingRenderer.Tint = Theme.OnMap(owner);
        foreach (var mesh in m_whenBuiltMeshes) mesh.Get<MeshRenderer>()?.Tint = Theme.OnMap(owner);
    }

    void UpdateMaterialParameters(WmAllianceBuildingState state, float progress, Relation owner)
    {
        bool isPlacing = state is WaitingForConstruction or BuildMode;
        var material = m_materialInstance ??= m_buildingRenderer.Material!;
        // Dividing by the scale takes the object's own scaling out of the measured height. The
        // last divisor is the build value at full progress, 0.65 by default, so a height of 2 at
        // scale 1 is passed on as about 3.08.
        material.Set(s_height, m_buildingRenderer.Bounds.Size.Y / Transform.LocalScale.Y / (m_visuallyBuiltMinimum + m_visuallyBuiltProcessFactor));
        // With the defaults, progress 0 gives 0.05, 0.5 gives 0.35 and 1 gives 0.65. The value
        // reaches 1 only when the state becomes `Active`.
        material.Set(s_buildValue, isPlacing ? 0 : state == Active ? 1 : progress * m_visuallyBuiltProcessFactor + m_visuallyBuiltMinimum);
        material.Keyword("IsEnemy", owner != Relation.Ally);
        material.Keyword("Placing", isPlacing);
        foreach (var (keyword, when) in s_keywords) material.Keyword(keyword, state == when);
    }
}
