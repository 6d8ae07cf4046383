namespace Game;

/// <summary>Sparks where a car was hit.</summary>
public sealed class QVPfEffectVehicleHit : OwnParticles;
