namespace Tarvenor.Model.CityResources;

/// Receives the stocks of the city. It has no requests.
public interface ICityResourcesService;
