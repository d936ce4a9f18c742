namespace Tarvenor.Engine;

/// What a rectangle wants along one axis.
readonly record struct Wish(float Min, float Preferred, float Flexible);
