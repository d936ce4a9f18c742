using Tarvenor.CityScene.Cameras;

namespace Tarvenor.CityScene.Stages;

/// <summary>The parts of a stage on which guardians are shown.</summary>
/// <param name="Slot">The parent of the figures.</param>
/// <param name="Glow">Lights the ground around the figure in the guardian's colour.</param>
public sealed record GuardianStage(SceneObject Root, Transform Slot, Camera Camera, CameraLookAt LookAt, StageEnvironmentSettings Environment, StageGlow Glow);
