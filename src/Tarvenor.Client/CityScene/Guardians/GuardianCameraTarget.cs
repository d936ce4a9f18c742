using Tarvenor.CityScene.Cameras;

namespace Tarvenor.CityScene.Guardians;

/// On the model of a guardian: where stage cameras look, with one setting for each <see cref="GuardianCameraTargetType"/>.
public sealed class GuardianCameraTarget : CameraTargetExtended;
