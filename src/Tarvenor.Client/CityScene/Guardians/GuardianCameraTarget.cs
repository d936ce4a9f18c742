using Tarvenor.CityScene.Cameras;

namespace Tarvenor.CityScene.Guardians;

/// <summary>On the model of a guardian: where stage cameras look, with one setting for each <see cref="GuardianCameraTargetType"/>.</summary>
public sealed class GuardianCameraTarget : CameraTargetExtended;
