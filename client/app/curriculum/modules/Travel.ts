/*
 * Teaches vehicles, the station, directions and the hotel in sets of signs, without a dialogue.
 * Vacation builds on it, as KOFFER in its sentence about the suitcase finds the unit defined here.
 * The question about the train's arrival in turn takes WANN from UsefulSigns.
 */
import { normal, type WrittenModule } from '../writtenLesson';

/**
 * A note in an id belongs to the id, so the Travel collection has to name "Travel (by vehicle)" in
 * full, while the gloss word FAHREN comes from the German text. Bus and Hotel have only a bare @,
 * which gives them a picture name but no translation. Near and Far join the match group opposites,
 * which Shoping and School2 fill as well.
 */
export const Travel: WrittenModule = {
  title: 'Unterwegs',
  englishTitle: 'Travel',
  icon: 'travel_suitcase',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Bus_and_train',
      'Mit Bus und Bahn',
      'transport_g1_jm',
      `
      2s Bus | @
      6s Train | Zug | @
      10s Car | Auto | @Automobile
      14s Bicycle | Fahrrad | @
      18s Plane | Flugzeug | @Airplane
      22s Travel (by vehicle) | Fahren
      28s I am going by train. | Ich fahre mit dem Zug. | ICH ZUG FAHREN
      `,
    ),
    normal(
      'NORMAL_At_the_station',
      'Am Bahnhof',
      'station_g1_jm',
      `
      2s Station | Bahnhof
      6s Ticket | Fahrkarte | @
      10s Arrive | Ankommen
      14s Late | Verspätung
      20s When does the train arrive? | Wann kommt der Zug an? | ZUG ANKOMMEN WANN
      26s The train is late. | Der Zug hat Verspätung. | ZUG VERSPÄTUNG
      `,
    ),
    normal(
      'NORMAL_Finding_the_way',
      'Links, rechts, geradeaus',
      'directions_g1_jm',
      `
      2s Left | Links | ~directions
      6s Right | Rechts | ~directions
      10s Straight on | Geradeaus | ~directions
      14s Street | Straße
      18s Near | Nah | ~opposites
      22s Far | Weit (weg) | ~opposites
      28s Is the station far away? | Ist der Bahnhof weit weg? | BAHNHOF WEIT
      `,
    ),
    normal(
      'NORMAL_In_the_hotel',
      'Im Hotel',
      'hotel_g1_jm',
      `
      2s Hotel | @
      6s Room | Zimmer
      10s Suitcase | Koffer | @Luggage
      14s Stay overnight | Übernachten
      20s We are staying in a hotel. | Wir übernachten im Hotel. | WIR HOTEL ÜBERNACHTEN
      `,
    ),
  ],
};
