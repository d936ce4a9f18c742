namespace Tarvenor.Model.Gear;

/// Forges gear and puts it on guardians.
public interface IGuardianGearService;
