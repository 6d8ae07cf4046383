namespace Game;

/// <summary>Smoke behind a car.</summary>
public sealed class QVPfEffectVehicleExhaust : OwnParticles;
