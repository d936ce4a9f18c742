namespace Tarvenor.Engine;

/// Directional lights illuminate everything from the same direction and cast shadows. Point lights illuminate their surroundings.
public enum LightKind { Directional, Point }
