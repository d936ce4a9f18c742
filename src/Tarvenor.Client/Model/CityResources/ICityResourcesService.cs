namespace Tarvenor.Model.CityResources;

/// <summary>Receives the stocks of the city. It has no requests.</summary>
public interface ICityResourcesService;
