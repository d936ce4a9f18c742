namespace Tarvenor.CityScene.Guardians;

/// <summary>How a stage camera shows a guardian: an index into the settings of its camera target.</summary>
public enum GuardianCameraTargetType
{
    Invalid = -1,
    GuardianInfo = 0,
    GuardianSkills = 1,
    GuardianEquipment = 2,
    GuardianCutscene = 3,
}
